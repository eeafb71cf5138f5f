/*
 * Plays duel matches against the spirit and checks its level, its skills, its hold on damage and
 * its lasting buff. `start` sets up a battle with the spirit and its fight power, and the tests
 * then read controls that are singletons shared by the whole run. So a test has to start its own
 * battle before it touches them, or it would see what the one before left behind.
 */
import { expect, test, vi } from 'vitest'
import { duelSpirit } from '../../content/duelSpirit'
import { GearBuff } from '../../content/gear/buffs'
import { duelSkills } from '../../content/gear/duelSkills'
import { fixed } from '../../content/roster/phrases'
import { rows } from '../../content/rows'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { CAMPS, NetMod, Side } from '../../src/modules/battle/base/kinds'
import { effectRecordHooks } from '../../src/modules/battle/base/net/effectRecordHooks'
import { PvePlayerSkillDuelControl } from '../../src/modules/battle/base/playerSkillDuel/PvePlayerSkillDuelControl'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { allPieces, buffsOn } from '../../src/modules/battle/base/skilleffect/pieces'
import { PveDuelMatchControl } from '../../src/modules/battle/battle_duel/PveDuelMatchControl'
import { PveDuelMatchLevelControl } from '../../src/modules/battle/battle_duel/PveDuelMatchLevelControl'
import { PveDuelMatchSkillControl } from '../../src/modules/battle/battle_duel/PveDuelMatchSkillControl'
import { CSVPveBuffData, CSVPveBuffGroup } from '../../src/staticdata/skills'
import { type BattleOptions, build, endBattle, pass, startBattle } from './fixture'

const HERO = 101
/**
 * Serves as buff id and group id at once. The buff works for 1000, so the last test sees it within
 * that time and, after `pass(1500)`, beyond it.
 */
const FOR_TOWERS = 990_001
const ROWS = [
  rows(CSVPveBuffData, [
    {
      id: FOR_TOWERS,
      groupID: FOR_TOWERS,
      type: BuffType.buffsTowers,
      paramInt: GearBuff.might,
      workTime: fixed(1000),
      workCount: 1,
    },
  ]),
  rows(CSVPveBuffGroup, [{ id: FOR_TOWERS, maxNum: 1 }]),
]

const levels = PveDuelMatchLevelControl.getInstance()

const start = (options: BattleOptions = {}, fightPower = 10_000) =>
  startBattle({
    fightType: FightType.duelMatch,
    duel: { evilId: duelSpirit.id, fightPower },
    rows: ROWS,
    ...options,
  })

function fillBoards(mixLevel: number): void {
  for (const camp of CAMPS) for (let square = 1; square <= 12; square++) build(camp, HERO, square, mixLevel)
}

const holders = (type: number): number => allPieces().filter(piece => buffsOn(piece, type)).length

test('the spirit rises one level a call, and no further than its last', () => {
  start()
  levels.addExp(1_000_000)
  expect(levels.curLevel).toBe(1)
  // From level 1 it takes 19 calls to reach 20, so the other 11 of the 30 check the ceiling.
  // Adding 0 is enough, because the million is already stored.
  for (let call = 0; call < 30; call++) levels.addExp(0)
  expect([levels.curLevel, levels.getCueLevelExpSection()]).toEqual([20, 0])
  expect(PveDuelMatchControl.getInstance().getDuelMatchPlayerFigthValue()).toBe(24_000)
})

test.each([
  [Side.home, NetMod.online],
  [Side.away, NetMod.robot],
  [Side.away, NetMod.online],
])(
  'on side %i in net mode %i, the spirit strikes the boards that this client plays, and no other',
  (homeaway, netMod) => {
    start({ homeaway, netMod })
    fillBoards(6)
    for (const { id } of Object.values(duelSkills)) PveDuelMatchSkillControl.getInstance().releaseSkill(id)
    // The boards were filled at merge level 6, so a level of 4 or less marks a piece that a skill
    // has lowered: two on each board played here. Online that is one board, against a robot both.
    const changed = allPieces().filter(({ mixData }) => mixData.level <= 4)
    expect(changed).toHaveLength(netMod === NetMod.online ? 2 : 4)
    const boards = new Set(allPieces().flatMap(piece => (buffsOn(piece, BuffType.lock) ? piece.campId : [])))
    expect(boards.size).toBe(netMod === NetMod.online ? 1 : 2)
    expect(holders(BuffType.attackPercent)).toBe(24)
  },
)

test.each([
  [Side.home, 0],
  [Side.away, 5],
])("side %i takes %i of the other client's experience", (homeaway, taken) => {
  const sent = vi.spyOn(transport, 'requestBattle_NoticeOtherEffect').mockClear()
  start({ homeaway, netMod: NetMod.online })
  // The numbers are totals, not gains. After 5, a lower 3 changes nothing, so the away side ends
  // at 5 and not at 8 or 3; the home side takes none of it.
  for (const total of [5, 3]) effectRecordHooks.setDuelExperience(total)
  expect([levels.curExp, sent.mock.calls.length]).toEqual([taken, 0])
})

// 10,000 adds 6% and 1000 takes 3% off. A straight line through these two would give 9960 at
// 900,000, so 1500 shows that the gain is held down.
test.each([
  [10_000, 1060],
  [1000, 970],
  [900_000, 1500],
])('a fight value of %i makes 1000 damage %i', (fightPower, damage) => {
  start({}, fightPower)
  expect(PveDuelMatchControl.getInstance().checkDuelMatchDamageChange(1000)).toBeCloseTo(damage)
})

test('its lasting buff reaches new pieces of both camps while it lasts, and the spirit goes with the battle', () => {
  const carrier = PvePlayerSkillDuelControl.getInstance()
  start()
  PveBuffControl.getInstance().addBuff(FOR_TOWERS, carrier.boPlayerSkillDuel, undefined, undefined)
  for (const camp of CAMPS) build(camp, HERO, 1)
  expect(holders(BuffType.attackPercent)).toBe(2)
  // The buff's time is over, so the piece built now gets nothing and the two earlier ones have
  // lost theirs.
  pass(1500)
  build(1, HERO, 2)
  expect(holders(BuffType.attackPercent)).toBe(0)
  endBattle()
  expect([
    carrier.boPlayerSkillDuel,
    PveDuelMatchControl.getInstance().checkDuelMatchDamageChange(7),
  ]).toEqual([undefined, 7])
})
