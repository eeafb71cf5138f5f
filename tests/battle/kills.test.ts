/*
 * Checks how a kill is credited to the two players and what each new count sets off: the effect
 * that grows by kills and the badge on a hero's icon. The decks and settings given to `start`
 * decide whether kills are counted at all and how likely one counts double. `kill` sends a real
 * monster to its death, while `recordKillValue` puts a count in place directly, and both end in
 * the `killValue` that the tests read from the players. The last test stands apart and covers the
 * automatic level-up.
 */
import { expect, test } from 'vitest'
import { rows } from '../../content/rows'
import { recordKillValue } from '../../src/modules/battle/base/actions/kills'
import { autoLevelup_me } from '../../src/modules/battle/base/actions/levelUp'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { hud } from '../../src/modules/battle/base/seams/hud'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { CSVSkillEffectTableData, CSVSkillTableData } from '../../src/staticdata/skills'
import { BattleHeroAwakenTableData } from '../../src/staticdata/towers'
import { addMonster, HERO, listen, OTHER_HERO, start } from './buffKit'
import { build, pass, player, startBattle } from './fixture'
import { watchEffects } from './watch'

const [LUCKY, GROWING] = [70000, 70001]
const skills = [LUCKY, GROWING]

/** At level 2 outside the battle, the first hero has both effects. */
const ROWS = [
  rows(CSVSkillEffectTableData, [
    { id: LUCKY, type: EffectType.doubleKill },
    { id: GROWING, type: EffectType.extraByKills },
  ]),
  rows(
    CSVSkillTableData,
    skills.map(id => ({ id, skillEffectVec: [id] })),
  ),
  rows(BattleHeroAwakenTableData, [
    { heroId: HERO, trainLevel: 2, mixLevel: 1, battleSkillVec: skills, cooprationSkillVec: skills },
  ]),
]

/**
 * Attribute values are stored in hundredths: a chance of 100 is written as 10000, and a limit of
 * 12 as 1200.
 */
const deckWith = (type: number, value: number) => [
  { heroID: HERO, level: 2, attr: [{ type, value: value * 100 }] },
  OTHER_HERO,
]
const counted = { recordKillValueHeroId: OTHER_HERO }
const kills = () => [player(1).killValue, player(2).killValue]

function kill(camp: number): void {
  // One point of damage is exactly what a monster with one hit point has left, so this call kills
  // it.
  PveActionControl.getInstance().monsterHpChange(addMonster({ hp: 1 }, camp).voRole, camp, 1)
  pass(200)
}

test.each([
  ['versus, no lucky tower', FightType.ladder, 0, 0, [0, 1]],
  ['versus, a sure one of the camp', FightType.ladder, 2, 100, [0, 2]],
  ['versus, one without a chance', FightType.ladder, 2, 0, [0, 1]],
  ["versus, the rival's sure one", FightType.ladder, 1, 100, [0, 1]],
  ['co-op, no lucky tower', FightType.cooperation, 0, 0, [1, 1]],
  ["co-op, the partner's sure one", FightType.cooperation, 1, 100, [2, 2]],
])("a kill on the other camp's path counts: %s", (_, fightType, luckyCamp, chance, expected) => {
  start(ROWS, { fightType, deck: deckWith(6, chance), settings: counted })
  // Camp 0 stands for no lucky tower, so the case plays without one.
  if (luckyCamp) build(luckyCamp, HERO, 1)
  kill(2)
  expect(kills()).toEqual(expected)
})

test('nothing is counted without a hero who grows by kills', () => {
  // The settings name no hero to count for here, so neither a real kill nor a count put in
  // directly changes the zeros.
  start(ROWS)
  kill(1)
  recordKillValue(1, 5)
  expect(kills()).toEqual([0, 0])
})

test.each([
  ['versus', FightType.ladder, [6, 6], 6],
  ['co-op, where both share one', FightType.cooperation, [7, 7], 7],
])(
  'each kill wakes the effect that grows by kills once, a granted one too: %s',
  (_, fightType, counts, times) => {
    start(ROWS, { fightType, deck: deckWith(6, 0), settings: counted })
    for (const square of [1, 2]) build(1, HERO, square)
    if (fightType === FightType.cooperation) build(2, HERO, 1)
    const acted = watchEffects(EffectType.extraByKills)
    const badge = listen(hud, 'updateHeroIconFunctionData')
    // This sets both counts to 5 and does not add to them. In versus each camp then gets its own
    // kill, 5 + 1 = 6; in co-op both kills go to both players, 5 + 2 = 7.
    for (const camp of [1, 2]) recordKillValue(camp, 5)
    kill(1)
    kill(2)
    expect([acted.length, kills()]).toEqual([times, counts])
    expect(badge).toHaveBeenCalledWith(1, OTHER_HERO, counts[0])
  },
)

test('a kill that counts twice wakes it at each number', () => {
  start(ROWS, { deck: deckWith(6, 100), settings: counted })
  build(1, HERO, 1)
  const acted = watchEffects(EffectType.extraByKills)
  kill(1)
  // One kill takes the count from 0 to 2, and the effect acts at 1 and again at 2, hence two
  // entries from a single tower.
  expect([acted, kills()]).toEqual([
    [GROWING, GROWING],
    [2, 0],
  ])
})

// Ten kills and three merges make 13. A limit of 12 cuts that to 12, a limit of 20 leaves it, and
// 0 means no limit.
test.each([
  [12, 12],
  [20, 13],
  [0, 13],
])("the boxer's badge counts kills and merges up to a limit of %i", (limit, shown) => {
  start(ROWS, { deck: deckWith(5, limit), settings: { recordKillValueHeroIdBoxing: HERO } })
  const badge = listen(hud, 'updateHeroIconFunctionData')
  player(1).mixModalNum = 3
  recordKillValue(1, 10)
  expect(badge).toHaveBeenCalledWith(1, HERO, shown)
})

test('the automatic level-up takes the cheapest hero on the board, while it is on and the energy lasts', () => {
  startBattle()
  const levels = () => player(1).m_heroList.map(hero => hero.level)
  const [first, , third] = player(1).m_heroList
  build(1, first.heroID, 1)
  build(1, third.heroID, 2)
  first.setLevel(2)
  // The first hero is already at level 2 when its cost is read, so the energy pays for exactly two
  // steps: the third hero's first one, and the first hero's from 2 to 3.
  player(1).setSP(first.sp_cost + third.sp_cost)
  autoLevelup_me(1)
  expect(levels()).toEqual([2, 1, 1, 1, 1])

  PlayerActions.getInstance().act({ type: 'autoLevelUp', camp: 1, isOn: true })
  autoLevelup_me(1)
  expect(levels()).toEqual([2, 1, 2, 1, 1])
  // Even when called with 5, only one level follows, because the energy is then used up. The
  // switch stays on all the same.
  autoLevelup_me(5)
  expect([levels(), player(1).autoLevelUp]).toEqual([[3, 1, 2, 1, 1], true])
})
