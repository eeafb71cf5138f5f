import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { heroes } from '../skeletons/heroes'
import { GearBuff as Buff, Helper, SquareBuff } from './buffs'
import { type ShownGear, Sign } from './entry'

export interface Weapon extends ShownGear {
  readonly heroId: number
  /** The hero's levels in a battle at which it acts; with a clock, the level from which on it does. */
  readonly levels: readonly number[]
}

/** The hero's card has a gauge, and it shows the time that has passed. */
const clock = [{ type: EffectType.cardGauge }, { type: EffectType.gundamGauge }]

const { penguin, king, tiger, ninja, elf, vampire, genie, dragon } = heroes

// biome-ignore format: an entry in two lines
export const weapons = {
  frostBell: { id: 817301, drawing: 'bell', heroId: penguin.id, levels: [2, 3, 4, 5],
    effects: [{ type: EffectType.weaponReleases, p1: EffectType.buffAllMonstersAtMerge, p2: Helper.frostWave, structIntVec: [penguin.id, 1, 1, 1] }] },
  aegis: { id: 817302, drawing: 'shield', heroId: king.id, levels: [2, 4],
    effects: [{ type: EffectType.weaponShields, p1: 2, structIntVec: [Buff.shield, Buff.blessed] }] },
  gloves: { id: 817303, drawing: 'boxing-glove', heroId: tiger.id, levels: [3, 5],
    effects: [{ type: EffectType.weaponTransforms, p1: 1, p2: 4, p3: tiger.id }] },
  scroll: { id: 817304, drawing: 'scroll', heroId: ninja.id, levels: [2, 4],
    effects: [{ type: EffectType.weaponSummons, p1: 2, p2: 1, p3: ninja.id, effectID: Sign.born, supportLevelUp: 1 }] },
  starBow: { id: 817305, drawing: 'bow-and-arrow', heroId: elf.id, levels: [2, 4],
    effects: [{ type: EffectType.weaponMarksSquares, p1: 1, p2: SquareBuff.star, p3: elf.id, effectID: Sign.levelUp }] },
  chalice: { id: 817306, drawing: 'wine-glass', heroId: vampire.id, levels: [3, 5],
    effects: [{ type: EffectType.weaponRecruits, p1: 2, p2: vampire.id, p3: 1, effectID: Sign.merge }] },
  lamp: { id: 817307, drawing: 'diya-lamp', heroId: genie.id, levels: [2], skill: { cdTimeMax: 10_000, ignoreOnBattle: 1 },
    effects: [{ type: EffectType.equipEnergyInTime, p1: 25 }, ...clock] },
  pearl: { id: 817308, drawing: 'crystal-ball', heroId: dragon.id, levels: [4], skill: { cdTimeMax: 60_000 },
    effects: [{ type: EffectType.equipLevelUpInTime, p1: 1, p2: 1, effectID: Sign.levelUp }, ...clock] },
} satisfies Record<string, Weapon>
