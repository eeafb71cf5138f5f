import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { fixed } from '../roster/phrases'
import { Attribute } from '../roster/terms'
import { GearBuff as Buff } from './buffs'
import type { ShownGear } from './entry'

/** Its attributes go to all heroes. */
export interface Rune extends ShownGear {
  readonly attributes?: readonly ReturnType<typeof fixed>[]
}

// biome-ignore format: an entry a line
export const runes = {
  dawn: { id: 817401, drawing: 'dawn-rune', effects: [{ type: EffectType.runeEnergyAtStart, p1: 50 }], attributes: [fixed(4, Attribute.critRate)] },
  sprout: { id: 817402, drawing: 'sprout-rune', effects: [{ type: EffectType.runeBuffWhenBuilt, p1: Buff.blessed, p2: 1, p3: 2 }] },
  summit: { id: 817403, drawing: 'summit-rune', effects: [{ type: EffectType.runeBuffWhenBuilt, p1: Buff.favoured, p2: 4, p3: 7 }] },
} satisfies Record<string, Rune>
