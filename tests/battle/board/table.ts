// What the board's tests play with: heroes that do nothing by themselves, and ears on effects and seams.

import { onTestFinished, vi } from 'vitest'
import { rows } from '../../../content/rows'
import { NetMod } from '../../../src/modules/battle/base/kinds'
import { PveMapControl } from '../../../src/modules/battle/base/map/PveMapControl'
import { PveActionControl } from '../../../src/modules/battle/base/PveActionControl'
import { transport } from '../../../src/modules/battle/base/seams/transport'
import { AbsSkillEffect } from '../../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import { EffectType, MARKERS } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { PveTowerControl } from '../../../src/modules/battle/base/tower/PveTowerControl'
import type { VOTower } from '../../../src/modules/battle/base/vos/VOTower'
import { ItemHeroLevelTableData, ItemHeroTableData } from '../../../src/staticdata/heroes'
import { CSVHeroAvataTableData } from '../../../src/staticdata/looks'
import { CSVPveBuffData, CSVSkillEffectTableData, CSVSkillTableData } from '../../../src/staticdata/skills'
import {
  BattleHeroAwakenTableData,
  BattleLevelupTableData,
  BattleMixTableData,
  BattlePositionBuffTableData,
} from '../../../src/staticdata/towers'
import { type BattleOptions, startBattle } from '../fixture'

export const Hero = {
  plain: 9001,
  other: 9002,
  /** Raises the attack of those beside it by 7. */
  aura: 9003,
  /** Its merge level 2 has no avatar. */
  broken: 9004,
} as const
export const HIGHEST = 4
export const Buff = {
  aura: 9001,
  noMerge: 9002,
  halfMore: 9003,
  lock: 9004,
  speed: 9005,
  shape: 9006,
} as const
export const SQUARE_BUFF = 9001
export const Animation = { building: 11, idle: 12, attack: 13, skill: 14, left: 100 } as const

/** What skills show where they act. */
export const SIGN = 55

const AURA_SKILL = 9001
export const ATTACK_SKILL = 9002
const HEROES = Object.values(Hero)

/** All that are ever asked. */
export const EFFECT_TYPES = Object.values(EffectType).filter(
  type => !Object.values<number>(MARKERS).includes(type),
)
const NAMES = Object.fromEntries(Object.entries(EffectType).map(([name, type]) => [type, name]))
const CARRIED = [...EFFECT_TYPES, EffectType.keepsNoLevel, EffectType.lichKingSlows]
/** The skill, and the effect row, that brings an effect type. */
export const skillWith = (type: number): number => 900_000 + type

export const amount = (paramAbs: number, paramAttribute = 0, paramMult = 0) => ({
  paramAbs,
  paramAttribute,
  paramMult,
})
const facing = (id: number) => ({ directionMode: 2, right: id, left: id + Animation.left })
const levels = (count: number) =>
  HEROES.flatMap(heroId => Array.from({ length: count }, (_, i) => ({ heroId, level: i + 1 })))

const ROWS = [
  rows(
    ItemHeroTableData,
    HEROES.map(id => ({
      id,
      heroID: id,
      baseAttr: [
        { type: 1, value: 1000 },
        { type: 2, value: 200 },
        { type: 4, value: 500 },
      ],
    })),
  ),
  rows(ItemHeroLevelTableData, [{ heroID: Hero.plain, heroLevel: 1, attr: [{ type: 1, value: 300 }] }]),
  rows(
    BattleLevelupTableData,
    levels(3).map(row => ({
      ...row,
      cost: 40 * row.level,
      attr: [{ type: 1, value: 500 * (row.level - 1) }],
    })),
  ),
  rows(
    BattleMixTableData,
    levels(HIGHEST).map(row => ({
      ...row,
      avataID: row.heroId === Hero.broken && row.level === 2 ? 9999 : 9001,
      attr: [{ type: 1, value: 2000 * (row.level - 1) }],
    })),
  ),
  rows(
    BattleHeroAwakenTableData,
    levels(HIGHEST).map(({ heroId, level }) => ({
      heroId,
      trainLevel: 1,
      mixLevel: level,
      battleSkillVec: heroId === Hero.aura ? [AURA_SKILL] : [],
    })),
  ),
  rows(CSVHeroAvataTableData, [
    {
      id: 9001,
      animationIdBuilding: facing(Animation.building),
      animationIdIdle: facing(Animation.idle),
      animationIdAttack: facing(Animation.attack),
      animationIdSkill: facing(Animation.skill),
    },
  ]),
  rows(CSVSkillTableData, [
    {
      id: AURA_SKILL,
      cdTime: amount(1e9),
      aurasInitSkillStart: [{ id: Buff.aura, receiverType: 1, auraType: 1 }],
    },
    { id: ATTACK_SKILL, cdTime: amount(0, 1, 100), isAction: true },
    ...CARRIED.map(type => ({ id: skillWith(type), cdTime: amount(1e9), skillEffectVec: [skillWith(type)] })),
  ]),
  rows(
    CSVSkillEffectTableData,
    CARRIED.map(type => ({ id: skillWith(type), type, effectID: SIGN })),
  ),
  rows(CSVPveBuffData, [
    { id: Buff.aura, type: 1001, effectType: 1, propertySourceTower: amount(7) },
    { id: Buff.noMerge, type: 1015 },
    { id: Buff.halfMore, type: 2001, propertySourceTower: amount(50) },
    { id: Buff.lock, type: 1302 },
    { id: Buff.shape, type: 1011, paramInt: 9001 },
    { id: Buff.speed, type: 1002, propertySourceTower: amount(50) },
  ]),
  rows(BattlePositionBuffTableData, [{ id: SQUARE_BUFF }]),
]

export const setTable = (options: BattleOptions = {}) =>
  startBattle({ rows: ROWS, deck: [Hero.plain, Hero.other], ...options })

export const setOnlineTable = (options: BattleOptions = {}) => setTable({ netMod: NetMod.online, ...options })

export const towers = () => PveTowerControl.getInstance()
export const actions = () => PveActionControl.getInstance()
export const square = (index: number, camp = 1) =>
  PveMapControl.getInstance().getVOTowerPosition(index, camp)!
export const at = (index: number, camp = 1) => towers().getVOTowerByPositionAndCamp(camp, index)

/** "square:hero/merge level" of each tower, by square. */
export const boardOf = (camp: number): string[] =>
  towers()
    .getTowerArrayByCamp(camp)
    .map(({ voRole }) => voRole)
    .sort((a, b) => a.m_voTowerPosition.index - b.m_voTowerPosition.index)
    .map(tower => `${tower.m_voTowerPosition.index}:${tower.heroID}/${tower.mixData.level}`)

/** A tower that is built with effects of these types. */
export function buildWith(types: readonly number[], index: number, camp = 1, options = {}): VOTower {
  const built = { extraSkillIds: types.map(skillWith), ...options }
  return towers().buildTower({ id: Hero.plain }, square(index, camp), 1, 1, 77, built)!.voRole
}

type Answer = (value: unknown, effect: AbsSkillEffect) => unknown

/**
 * One class for all effect types. It notes each trigger as "name", "name:value" or "name:value+extra", leaving out false
 * and records, and passes the value on unless there is an answer for the type.
 */
export function hearEffects(answers: Record<number, Answer> = {}): string[] {
  const heard: string[] = []
  const isPlain = (value: unknown) => typeof value === 'number' || typeof value === 'boolean'
  class Listener extends AbsSkillEffect {
    check() {
      const value = isPlain(this.data) && this.data !== false ? `:${this.data}` : ''
      if (this.type !== EffectType.kings)
        heard.push(`${NAMES[this.type]}${value}${isPlain(this.extData) ? `+${this.extData}` : ''}`)
      return answers[this.type] ? answers[this.type](this.data, this) : this.data
    }
  }
  onTestFinished(PveSkillEffectControl.standIn(Listener as never, EFFECT_TYPES as never[]))
  return heard
}

/** Listens on one entry of a seam until the test ends. */
export function hear<Seam extends Record<Name, (...values: never[]) => unknown>, Name extends string>(
  seam: Seam,
  name: Name,
) {
  const before = seam[name]
  const listener = vi.fn(before)
  seam[name] = listener as unknown as Seam[Name]
  onTestFinished(() => {
    seam[name] = before
  })
  return listener
}

/** The names of all that is sent, in order. */
export function hearTransport(): string[] {
  const sent: string[] = []
  for (const name of Object.keys(transport) as (keyof typeof transport)[])
    hear(transport, name).mockImplementation((() => void sent.push(name)) as never)
  return sent
}
