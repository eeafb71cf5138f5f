import { expect, test } from 'vitest'
import { isTakenName, passesForStaff } from './names'

test.each([
  ['GM', true],
  ['GMAnna', true],
  ['GM小美', true],
  ['\u0405ystem', true],
  ['TheAdmln', true],
  ['系统消息', true],
  ['Badminton', false],
  ['Ecosystem', false],
  ['Sigma', false],
  ['系着领带', false],
])('%j passes for the staff: %s', (name, does) => {
  expect(passesForStaff(name)).toBe(does)
})

test('of two who look alike from of old, each may change the capitals, and take no other such name', () => {
  const others = [{ name: 'annabeI' }, { name: 'Benjamin' }]
  const isTaken = (name: string) => isTakenName(name, others, 'annabel')
  expect(['Annabel', 'annabeI', 'Annabe1', 'benjamin', 'Cid'].map(isTaken)).toEqual([
    false,
    true,
    true,
    true,
    false,
  ])
})
