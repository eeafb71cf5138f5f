import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { SQUARES } from '../../src/modules/battle/base/tower/grid'
import { Trap } from '../pathUnits'
import { heroes } from '../skeletons/heroes'
import { monsters } from '../skeletons/monsters'
import { GearBuff as Buff, Helper } from './buffs'
import { type ShownGear, Sign } from './entry'

export interface PlayerSkill extends ShownGear {
  /** Until it can be used, each time. The expedition's plain gates last a minute, so it must be less. */
  readonly seconds: number
  readonly uses: number
  /** The best score from which a player has it. Absent: only a gem gives it. */
  readonly from?: number
}

const toHighest = { type: EffectType.skillBuffsByLevel, p1: 3, p2: 1 }

// biome-ignore format: an entry in two lines
export const playerSkills = {
  meteors: { id: 817101, drawing: 'comet', from: 100, seconds: 40, uses: 4,
    effects: [{ type: EffectType.skillShoots, p1: 2, p2: Helper.meteor, p3: Buff.scorched }] },
  harvest: { id: 817102, drawing: 'sheaf-of-rice', from: 300, seconds: 45, uses: 4,
    effects: [{ type: EffectType.skillEnergyByPieces, p1: 15, p2: 180, p3: 60 }] },
  minefield: { id: 817103, drawing: 'bomb', from: 600, seconds: 35, uses: 5,
    effects: [{ type: EffectType.skillLaysTraps, p1: 8, p2: Trap.mine }] },
  reserves: { id: 817104, drawing: 'postal-horn', from: 1000, seconds: 50, uses: 3,
    effects: [{ type: EffectType.skillSummons, p1: 2, p2: 2, p3: Buff.might }] },
  ward: { id: 817105, drawing: 'shield', from: 1500, seconds: 35, uses: 6,
    effects: [{ ...toHighest, structIntVec: [Buff.shield] }, { ...toHighest, structIntVec: [Buff.fury] }, { type: EffectType.skillCleanses, effectID: Sign.born }] },
  frenzy: { id: 817106, drawing: 'fire', from: 2000, seconds: 40, uses: 5,
    effects: [{ type: EffectType.skillPicksPieces, p1: 4, p2: Helper.frenzy, effectID: Sign.levelUp }] },
  muster: { id: 817112, drawing: 'trumpet', from: 2600, seconds: 25, uses: 2,
    effects: [{ type: EffectType.skillPicksPieces, p1: SQUARES, p2: Helper.muster }, { type: EffectType.skillCountsSummons, p1: 10 }] },
  kraken: { id: 817107, drawing: 'octopus', seconds: 50, uses: 4,
    effects: [{ type: EffectType.skillSummonsBoss, p1: monsters.octopus.id, p2: 300, p4: 3 }] },
  offering: { id: 817108, drawing: 'amphora', seconds: 45, uses: 3,
    effects: [{ type: EffectType.skillSpendsEnergy, p1: 50 }, { type: EffectType.skillDamageByEnergy, p1: 10, p2: 30, p3: 1 }] },
  envy: { id: 817109, drawing: 'magnet', seconds: 45, uses: 4,
    effects: [{ type: EffectType.skillStealsEnergy, p1: 60, p2: Buff.gloomy }, { type: EffectType.skillDamageByEnergy, p1: 25, p2: 20, p3: 1 }] },
  truce: { id: 817110, drawing: 'hourglass-done', seconds: 40, uses: 4,
    effects: [{ type: EffectType.skillBuffsMonsters, p1: Buff.stun }, { type: EffectType.skillBuffsPieces, p1: Buff.haste }] },
  kiss: { id: 817111, drawing: 'kiss-mark', seconds: 30, uses: 6,
    effects: [{ type: EffectType.skillReplacesHero, p1: heroes.frog.id, effectID: Sign.merge }, { type: EffectType.skillCleanses }] },
} satisfies Record<string, PlayerSkill>
