/*
 * Plays battles between two clients on one shared table and checks that they get over trouble: a
 * scene that cannot be read, absurd amounts of energy, lines that lag and break. The table is
 * opened before the tests and closed after the last. The first two tests step it by hand and call
 * their match off for both roles at the end, while the last lets the table play by itself.
 */
import { afterAll, expect, test } from 'vitest'
import { TICK_MS } from '@/modules/battle/base/rules'
import { fight, PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { Int64 } from '@/utils/Int64'
import { callOff } from '../../server/matches/settle'
import { OnlineTable } from '../../tools/battle/online/OnlineTable'

const table = await OnlineTable.open()
afterAll(() => table.close())

const play = (seconds: number): void => {
  for (let ms = 0; ms < 1000 * seconds; ms += TICK_MS) table.step()
}

test('who comes back to their battle can play, though the scene that they get is broken', () => {
  const match = table.begin({ seed: 6, mode: 'ladder' })
  play(4)
  const [{ client }] = table.players
  const said: number[] = []
  client.out = id => said.push(id)
  // Reading any property of this scene throws, yet the finish message must still have been sent.
  const broken = new Proxy(new PTCL_T_SceneInfo(), { get: () => expect.fail('broken') })
  expect(() => client.takeScene(broken)).toThrow('broken')
  expect(said).toContain(fight.Fight_Scene_SYNC_Finish.id)
  for (const { role } of table.players) callOff(role, match)
})

test('a partner who claims to find endless energy leaves the other client able to tell of the battle', () => {
  const found = table.begin({ seed: 5, mode: 'coop' })
  const [, partner] = table.players
  play(4)
  const { out } = partner.client
  // Twenty messages of each size; even the smaller gain no longer fits in 32 bits.
  for (const spChange of [2 ** 32, 2 ** 48])
    for (let count = 0; count < 20; count++) {
      const told = { roleID: Int64.of(partner.role.id), sp: { sp: 100, spChange } }
      out(fight.Fight_SP_SYNC.id, fight.Fight_SP_SYNC.request.encode(told))
    }
  // Only the other client says when a wave is over.
  partner.client.out = (id, content) => {
    if (id !== fight.Fight_Report_Phase_Result_To_Fight.id) out(id, content)
  }
  play(50)
  expect(found.wave).toBeGreaterThan(1)
  for (const { role } of table.players) callOff(role, found)
})

test.each([
  ['ladder', 2],
  ['ladder', 4],
  ['coop', 1],
  ['mythic', 9000],
] as const)(
  '%s %d, over lines that lag and break: both clients stay alike, agree on the end, and are paid once',
  (mode, seed) => {
    const { faults, troubles, comparisons } = table.play({ seed, mode })
    expect(faults).toEqual([])
    // An empty list of faults would prove little if no line had broken or nothing had been
    // compared, so both counts must be above zero.
    expect(Math.min(troubles, comparisons)).toBeGreaterThan(0)
  },
)
