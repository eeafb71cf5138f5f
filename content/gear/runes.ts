import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { GearBuff as Buff } from './buffs'
import type { GearEntry } from './entry'

// biome-ignore format: an entry a line
export const runes = {
  dawn: { id: 817401, drawing: 'sunrise', effects: [{ type: EffectType.runeEnergyAtStart, p1: 50 }] },
  sprout: { id: 817402, drawing: 'seedling', effects: [{ type: EffectType.runeBuffWhenBuilt, p1: Buff.blessed, p2: 1, p3: 2 }] },
  summit: { id: 817403, drawing: 'snow-capped-mountain', effects: [{ type: EffectType.runeBuffWhenBuilt, p1: Buff.favoured, p2: 4, p3: 7 }] },
} satisfies Record<string, GearEntry>
