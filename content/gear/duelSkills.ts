import { MOMENT_EFFECTS as On } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { GearBuff as Buff } from './buffs'
import { type GearEntry, Sign } from './entry'

/** What the evil spirit of a duel match does to both players. */
// biome-ignore format: an entry in two lines
export const duelSkills = {
  whim: { id: 817701, drawing: 'cyclone',
    effects: [{ type: On.PlayerSkillDuelChangeTowerLv[0], p1: 2, p2: 1, p3: 4, structIntVec: [30, 40, 20, 10] }] },
  chains: { id: 817702, drawing: 'chains',
    effects: [{ type: On.PlayerSkillDuelPositionAddBuff[0], p1: 3, structIntVec: [Buff.locked], effectID: Sign.hexed }] },
  bloodMoon: { id: 817703, drawing: 'new-moon-face',
    effects: [{ type: On.PlayerSkillAllTowerAddBuff[1], p1: Buff.might }, { type: On.PlayerSkillMonsterAddBuff[1], p1: Buff.rage }] },
} satisfies Record<string, GearEntry>
