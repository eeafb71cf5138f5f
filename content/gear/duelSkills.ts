import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { GearBuff as Buff } from './buffs'
import { type ShownGear, Sign } from './entry'

/** What the evil spirit of a duel match does to both players. */
// biome-ignore format: an entry in two lines
export const duelSkills = {
  whim: { id: 817701, drawing: 'cyclone',
    effects: [{ type: EffectType.duelChangesLevels, p1: 2, p2: 1, p3: 4, structIntVec: [30, 40, 20, 10] }] },
  chains: { id: 817702, drawing: 'chains',
    effects: [{ type: EffectType.duelBuffsSquares, p1: 3, structIntVec: [Buff.locked], effectID: Sign.hexed }] },
  bloodMoon: { id: 817703, drawing: 'new-moon-face',
    effects: [{ type: EffectType.duelBuffsPieces, p1: Buff.moonlit }, { type: EffectType.duelBuffsMonsters, p1: Buff.rage }, { type: EffectType.duelBuffsMonsters, p1: Buff.hardened }] },
} satisfies Record<string, ShownGear>
