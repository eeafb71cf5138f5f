import { afterAll, expect, test } from 'vitest'
import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import type { Structure } from '@/modules/protocol/data/struct'
import { sociaty } from '@/modules/protocol/sociaty'
import { foundGuild, tellMembership } from '../server/guilds/guilds'
import { Samples } from '../tools/protocol/samples'
import { takeErrors } from './errors'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())

const exported = Object.values(
  import.meta.glob<Record<string, unknown>>(['../src/modules/protocol/*.ts', '!**/*.test.ts'], {
    eager: true,
  }),
).flatMap(file => Object.entries(file))
const replies = exported
  .filter(([name]) => /^[a-z]/.test(name))
  .flatMap(([, group]) => Object.entries(group as Record<string, Message>))
  .filter(([, { reply }]) => reply)

/** These stores come with their pages. */
const stores = import.meta.glob<Record<string, { getInstance?(): unknown }>>([
  '../src/modules/**/V[Oo]*.ts',
  '!../src/modules/{battle,guide}/**',
  '!**/*.test.ts',
])

test('whatever the server tells of things that this client does not know, the client goes on', async () => {
  for (const load of Object.values(stores))
    for (const store of Object.values(await load())) store.getInstance?.()
  const { role } = game.onServer
  const guild = foundGuild(role, { name: 'Us', notice: '', flag: 1, enterType: 1, enterScore: 0 })
  guild.members.push({ id: role.id, job: 30, joined: 0, contribution: 0 })
  tellMembership(role)
  await game.wait(500)

  const samples = new Samples()
  // What changes the membership comes last, because only members hear the rest.
  const ordered = [...replies].sort(
    ([, one], [, other]) =>
      Number(one === sociaty.Sociaty_SynData) - Number(other === sociaty.Sociaty_SynData),
  )
  for (const [, { id, reply }] of ordered) {
    const content = samples.of(reply as Structure) as Record<string, unknown>
    for (const name in content) if (/^err/i.test(name)) content[name] = 0
    const bytes = reply!.encode(content)
    const whole = new Uint8Array(4 + bytes.length)
    new DataView(whole.buffer).setUint32(0, id)
    whole.set(bytes, 4)
    MessageManager.getInstance().recieveByteArray(whole)
  }
  expect(takeErrors()).toEqual([])
})
