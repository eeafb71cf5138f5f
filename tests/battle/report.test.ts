import { afterEach, expect, test, vi } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { PlayerActions } from '@/modules/battle/base/record/PlayerActions'
import { extras } from '@/modules/battle/base/seams/extras'
import type { VOMonster } from '@/modules/battle/base/vos/VOMonster'
import { VOPveReportControl } from '@/modules/battle/base/vos/VOPveReportControl'
import { Int64 } from '@/utils/Int64'
import { type BattleOptions, build, pass, player, startBattle } from './fixture'

afterEach(() => void vi.restoreAllMocks())

const deck = [101, 102, 103].map(heroID => ({ heroID, heroUUID: `900719925474${heroID}1`, level: 1 }))
const report = () => VOPveReportControl.getInstance()
const start = (options?: BattleOptions) => startBattle({ deck, ...options })
/** By ids that are made anew, as the server would look them up. */
const roleOf = (roleId: number) => report().getReportInfo()!.fightRoleInfo.getObj(Int64.of(roleId))!
const heroOf = (roleId: number, place: number) => roleOf(roleId).heros.getObj(Int64.of(deck[place].heroUUID))!

test('tells what a player did and what came of it', () => {
  start({ deck: [deck[0]], waves: true })
  const actions = PlayerActions.getInstance()
  player(1).sp = 1000
  build(1, 101, 3, 3)
  build(1, 101, 4, 3)
  for (let i = 0; i < 2; i++) actions.act({ camp: 1, type: 'summon' })
  pass(1000)
  actions.act({ camp: 1, type: 'merge', from: 3, to: 4 })
  actions.act({ camp: 1, type: 'levelUp', heroId: 101 })
  report().updateHerosLevelUp(1, 101, 1)
  pass(15_000)

  const { mixLevel, maxFightLevel, damageTotal } = heroOf(1, 0)
  expect([mixLevel.getObj(1), mixLevel.getObj(4)]).toMatchObject([{ buildNum: 2, mixNum: 0 }, { mixNum: 1 }])
  expect([maxFightLevel, damageTotal.toNumber()]).toEqual([
    2,
    Math.floor(player(1).m_heroList[0].damageTotal),
  ])
  expect(roleOf(1).typeMonster.values[0].deathNum).toBeGreaterThan(0)
  expect(roleOf(1).cumulativeSp).toBe(player(1).allSp)
  expect([roleOf(2).typeMonster.size, heroOf(2, 0).mixLevel.size]).toEqual([0, 0])
})

test('a hero that the report lacks costs the others nothing', () => {
  start()
  for (const hero of player(1).m_heroList) hero.damageTotal = 2 ** 40 + 0.5
  report().getRoleDetailInfo(1)!.heros.removeAt(Int64.of(deck[0].heroUUID))
  expect([1, 2].map(place => heroOf(1, place).damageTotal.toNumber())).toEqual([2 ** 40, 2 ** 40])
})

test('giving up is told, and forgotten by the next battle', () => {
  start()
  PveActionControl.getInstance().giveUp()
  expect(report().getReportInfo()).toMatchObject({
    isWin: false,
    giveupVsRobot: 1,
    fightType: 1,
    fightModule: 1,
  })
  start()
  expect(report().getReportInfo(true)).toMatchObject({ isWin: true, giveupVsRobot: 0 })
})

test('an offline battle has none', () => {
  start({ netMod: NetMod.offline })
  report().updateMonster(1, 1)
  expect([report().getReportInfo(), report().getMonsterDeathNumByType(1)]).toEqual([undefined, 0])
})

test.each([
  [FightType.ladder, 0],
  [FightType.huntingRace, 1],
])('in fight type %d a kill of the other camp counts %d for the own', (fightType, count) => {
  start({ fightType })
  report().updateMonster(2, 3)
  expect([report().getMonsterDeathNumByType(3), roleOf(2).typeMonster.getObj(3)?.deathNum]).toEqual([
    count,
    1,
  ])
})

test.each([
  [1000, [900, 300], [750, 250]],
  [999, [1, 2], [333, 666]],
  [1000, [0, 0], [0, 0]],
])("a guild's boss that lost %d, dealt %j, is shared as %j", (lost, dealt, shares) => {
  const monster = {} as VOMonster
  const boss = {
    bossID: 7,
    bossHP: 5000,
    hp_really: 5000 - lost,
    realTotalDamage: 0,
    is: (one: VOMonster) => one === monster,
  }
  vi.spyOn(extras, 'unionBoss').mockReturnValue(boss)
  start({ fightType: FightType.unionBoss })
  for (const [at, damage] of dealt.entries()) report().updateUnionBossDetail(monster, at + 1, damage)
  report().updateUnionBossDetail({} as VOMonster, 1, 500)
  const entries = report()
    .getReportInfo()!
    .fightRoleInfo.values.map(role => role.sociatyWarBoss.getObj(0)!)
  expect(
    entries.map(({ bossID, decHP, totalDecHP }) => [bossID, decHP.toNumber(), totalDecHP.toNumber()]),
  ).toEqual(shares.map(share => [7, share, lost]))
})
