import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

/** A hero in a picker's list, or a slot of its team. */
export interface VoItemCommonChooseHero {
  /** Absent in an empty slot. */
  readonly voItemHero?: VOItemHero
  /** It may not take part. */
  readonly disable?: boolean
  /** Of the list: it stands in a team. */
  readonly selected?: boolean
  /** The number of that team, where there are several. */
  readonly team?: number
  readonly locked?: boolean
  /** From another player: it wears their skin, and is listed first. */
  readonly isBorrowed?: boolean
}

/** By quality, level and id; who may not take part weighs less than all who may. */
export function weightOf({ voItemHero: hero, disable, isBorrowed }: VoItemCommonChooseHero): number {
  if (!hero) return 0
  if (isBorrowed) return Number.MAX_SAFE_INTEGER
  return (1e8 * hero.baseData.quality + 1e6 * hero.serverData.level + hero.id) * (disable ? -1 : 1)
}
