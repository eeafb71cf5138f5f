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
}

/** By quality, level and id; who may not take part weighs less than all who may. */
export function weightOf({ voItemHero: hero, disable }: VoItemCommonChooseHero): number {
  if (!hero) return 0
  return (1e8 * hero.baseData.quality + 1e6 * hero.serverData.level + hero.id) * (disable ? -1 : 1)
}
