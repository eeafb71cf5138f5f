import { onTestFinished, vi } from 'vitest'
import { type RowOf, rows, type TableRows } from '../../content/rows'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { MonsterState } from '../../src/modules/battle/base/kinds'
import type { MonsterSpawn } from '../../src/modules/battle/base/monster/MonsterSpawn'
import { MonsterKind } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { ItemHeroTableData } from '../../src/staticdata/heroes'
import { CSVHeroAvataTableData } from '../../src/staticdata/looks'
import { CSVMonsterAvataTableData, CSVMonsterData } from '../../src/staticdata/monsters'
import type { CSVSkillTableData } from '../../src/staticdata/skills'
import {
  BattleHeroAwakenTableData,
  BattleLevelupTableData,
  BattleMixTableData,
} from '../../src/staticdata/towers'
import { type BattleOptions, build, pass, startBattle } from './fixture'

// Plain units for the tests of buffs and skill effects. Their ids, and those of the tests' own rows, begin at 70000.

/** Two heroes without skills: attack 100, a second between attacks, 200 percent of critical damage. */
export const HERO = 70001
export const OTHER_HERO = 70002
export const AVATAR = 70000
export const MONSTER = 70000

const heroIds = [HERO, OTHER_HERO]
const levels = heroIds.flatMap(heroId => [1, 2, 3].map(level => ({ heroId, level })))
const avatars = [0, 1, 2].map(n => ({ id: AVATAR + n }))
const baseAttr = [
  { type: 1, value: 10000 },
  { type: 2, value: 100 },
]

const UNITS = [
  rows(
    ItemHeroTableData,
    heroIds.map(id => ({ id, baseAttr })),
  ),
  rows(BattleLevelupTableData, levels),
  rows(
    BattleMixTableData,
    levels.map(one => ({ ...one, avataID: AVATAR })),
  ),
  rows(
    BattleHeroAwakenTableData,
    levels.map(({ heroId, level }) => ({ heroId, trainLevel: 1, mixLevel: level })),
  ),
  rows(CSVHeroAvataTableData, avatars),
  rows(CSVMonsterAvataTableData, avatars),
  rows(CSVMonsterData, [
    {
      id: MONSTER,
      monsterAvata: AVATAR,
      type: 1,
      hp: 10000,
      speed: 100,
      physicalReduction: 0,
      magicReduction: 0,
    },
  ]),
]

export const start = (own: readonly TableRows[], options: BattleOptions = {}) =>
  startBattle({ rows: [...UNITS, ...own], deck: heroIds, settings: { battle_crit_init: 2 }, ...options })

/** Skill parameters: a plain amount, and a share of an attribute. */
export const amount = (paramAbs: number) => ({ paramMult: 0, paramAbs, paramAttribute: 1 })
export const share = (paramMult: number, paramAttribute: number) => ({
  paramMult,
  paramAbs: 0,
  paramAttribute,
})

/** Once a second it strikes the foremost monster, without a flight, for the hero's attack. */
export const STRIKE = {
  skillType: 1,
  skillReleaseType: 1,
  cdTime: share(1000, 2),
  isAction: true,
  isBullet: true,
  isWaitMonster: true,
  typeFindEnemy: 1,
  hitCount: 1,
  skillDamage: share(1, 1),
} satisfies Partial<RowOf<typeof CSVSkillTableData.columns>>

/** One that stands ready. */
export function readyTower(square = 1, camp = 1, heroId = HERO, mixLevel = 1) {
  const tower = build(camp, heroId, square, mixLevel)
  pass(500)
  return tower
}

/** One that walks already. */
export function addMonster(values: Partial<MonsterSpawn> = {}, camp = 1) {
  const homeaway = VOPveControl.getInstance().getHomeAwayByCamp(camp)
  const spawn = { id: MONSTER, homeaway, kind: MonsterKind.timeline, state: MonsterState.walk, ...values }
  return PveMonsterControl.getInstance().addMonster(spawn)!
}

export const buffs = () => PveBuffControl.getInstance()

/** Hears what the battle tells a seam, until the test ends. */
export function listen<Seam extends Record<Name, (...args: never[]) => unknown>, Name extends keyof Seam>(
  seam: Seam,
  name: Name,
) {
  const before = seam[name]
  const heard = vi.fn()
  seam[name] = heard as unknown as Seam[Name]
  onTestFinished(() => {
    seam[name] = before
  })
  return heard
}
