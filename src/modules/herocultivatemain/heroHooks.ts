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
}
