import type { UI_ItemHeroEquipStrip } from '@/guicode/viewuicode/basic_component'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { HeroAttribute } from './growth'

/** Heroes that fight together: a line-up of the hero page, or what a picker holds for a mode. */
export interface Team {
  readonly heroes: readonly VOItemHero[]
  /** The battle array whose runes count; 0 for none. */
  readonly arrayID: number
  /** 0 for an ordinary line-up. */
  readonly fightType: number
  readonly gem?: RealItem
}

/** What other features add to heroes and teams. Each puts its answers here when it plugs itself in. */
export const heroHooks = {
  /** What a held hero gets on top of its own growth, as the server's hook `heroAttributes` counts it. */
  attributes: [] as ((hero: VOItemHero, arrayID: number) => readonly HeroAttribute[])[],

  /** Fills the marks under a card of the player's own hero, and tells whether it has any. */
  showEquipment: (_strip: UI_ItemHeroEquipStrip, _hero: VOItemHero): boolean => false,

  // Shares of the fight value.
  equipmentValue: (_hero: VOItemHero): number => 0,
  gemValue: (_gem: RealItem): number => 0,
  runeValue: (_arrayID: number): number => 0,

  /** The legend gems that a team may wear. */
  wearableGems: (): readonly RealItem[] => [],
  /** Whether the player should look at an array's runes before it fights. */
  runesNeedCare: (_arrayID: number): boolean => false,

  // Percent of critical damage that collections give.
  headBonus: (): number => 0,
  frameBonus: (): number => 0,
  mapSkinBonus: (): number => 0,
  wardrobeBonus: (): number => 0,
  gemBonus: (): number => 0,
}
