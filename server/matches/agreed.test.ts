import { expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { MonsterType } from '@/modules/battle/base/monster/monsterKinds'
import { PTCL_T_Fight_BattleReport as Report } from '@/modules/protocol/fight'
import { int64Of, mapOf } from '../wire'
import { agreedReport } from './agreed'
import type { Match } from './Match'

const IDS = ['1', '2']
const matchOf = (fightType: number) =>
  ({
    fightType,
    wave: 7,
    seats: IDS.map(id => ({ fighter: { id, heroes: [] } })),
    fight: { kills: { [MonsterType.normal]: 51, [MonsterType.boss]: 900 } },
  }) as unknown as Match

/** What one client has seen: the kills and the damage to the boss, by seat. */
function told(kills: number[], harm: number[]): Report {
  const deeds = IDS.map((id, at) => {
    const typeMonster = mapOf([[MonsterType.normal, { deathNum: kills[at] }]])
    const sociatyWarBoss = mapOf([[0, { decHP: int64Of(harm[at]) }]])
    return [int64Of(id), { round: 99, typeMonster, sociatyWarBoss }] as const
  })
  return Report.decode(Report.encode({ fightRoleInfo: mapOf(deeds) }))
}

test.each<[string, number, (Report | undefined)[], number[] | undefined, object]>([
  [
    'each client tells of its own player',
    FightType.cooperation,
    [told([5, 4], [0, 0]), told([6, 3], [0, 0])],
    undefined,
    { kills: [5, 3] },
  ],
  [
    'in a race, both have the kills that the server has seen, whatever they say',
    FightType.duelMatch,
    [told([50, 50], [0, 0]), told([9000, 0], [0, 0])],
    undefined,
    { kills: [51, 51] },
  ],
  [
    'the other one tells of a player who is away',
    FightType.cooperation,
    [undefined, told([6, 3], [0, 0])],
    undefined,
    { kills: [6, 3] },
  ],
  [
    'of a boss, each has the part that the server has heard, whatever they say',
    FightType.unionWarBoss,
    [told([0, 0], [300, 100]), told([0, 0], [0, 10 ** 9])],
    [700, 300],
    { harm: [700, 300] },
  ],
])('%s', (_, fightType, reports, harm, expected) => {
  const deeds = agreedReport(matchOf(fightType), reports, { harm, seconds: 0 })!.fightRoleInfo.values
  const found = {
    kills: deeds.map(({ typeMonster }) => typeMonster.getObj(MonsterType.normal)!.deathNum),
    harm: deeds.map(({ sociatyWarBoss }) => sociatyWarBoss.getObj(0)!.decHP.toNumber()),
  }
  expect(found).toMatchObject(expected)
  expect(deeds.map(({ round }) => round)).toEqual([7, 7])
})

test('nobody makes a partner late by a word', () => {
  const reports = [70, 10 ** 9].map(fightTime => Object.assign(told([0, 0], [0, 0]), { fightTime }))
  expect(agreedReport(matchOf(FightType.mythicPlus), reports, { seconds: 60 })!.fightTime).toBe(70)
})
