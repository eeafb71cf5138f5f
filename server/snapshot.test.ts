import { expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { kept, placeIn, type Role } from './roles'
import { Snapshot } from './snapshot'
import type { World } from './world'

const purse = kept('purse of a test', () => ({ gold: 10 }))

test('what is written bit by bit tells of one moment, whatever happens meanwhile', () => {
  const holding: { snapshot?: Snapshot } = {}
  const world = { changed: (role: object) => holding.snapshot?.hold(role) } as unknown as World
  const roles = ['Ann', 'Ben', 'Carl'].map(
    (name): Role => ({ id: name, zone: 1, name, created: 0, kept: {} }),
  )
  for (const role of roles) {
    placeIn(world, role)
    purse(role)
  }
  const account = { token: '', created: 0 }
  const accounts = {
    one: { ...account, name: 'one', roles: roles.slice(0, 2) },
    'an"other': { ...account, name: 'an"other', roles: roles.slice(2) },
  }
  const data = { secret: 'secret', worlds: { 1: { kept: {} } }, accounts }
  const before = structuredClone(data)

  let time = 0
  const ticking = vi.spyOn(clock, 'now').mockImplementation(() => (time += 20))
  holding.snapshot = new Snapshot(data)
  const written: string[] = []
  for (const bit of holding.snapshot.bits()) {
    written.push(bit)
    for (const role of roles) purse(role).gold--
  }
  ticking.mockRestore()
  expect(written.length).toBeGreaterThan(3)
  expect(JSON.parse(written.join(''))).toEqual(before)
})
