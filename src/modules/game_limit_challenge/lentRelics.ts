import type { ActivityLimitChallengeHeroTableData } from '@/staticdata/activityMatches'

/**
 * The relic level with which the featured hero fights. Only who has begun its relics is lent more. The server asks this too.
 */
export const featuredRelicLevel = (
  own: number,
  { itemGroup, itemLevel }: ActivityLimitChallengeHeroTableData,
): number => (own && itemGroup ? Math.max(own, itemLevel) : own)
