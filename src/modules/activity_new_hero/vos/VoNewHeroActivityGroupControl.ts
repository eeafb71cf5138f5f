import { EventType } from '@/modules/activitys/EventType'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { ActivityTableData } from '@/staticdata/activities'

/** The last one is for new players: it has no hero of its own, and goes when all its stages are taken. */
export const NEW_HERO_TYPES: readonly number[] = [
  EventType.cupid,
  EventType.monkeyKing,
  EventType.risingHeroes,
]

/** How far behind the event's id that of each page stands. */
export const PageOffset = { growth: 1, road: 2, shop: 3 } as const
export type HeroPage = keyof typeof PageOffset

/** Which activities belong to a new hero's event. */
export class VoNewHeroActivityGroupControl {
  /** The id of a page's activity, while that runs; else 0. */
  static pageOf({ m_atyID }: VOActivityInfo, page: HeroPage): number {
    const id = m_atyID + PageOffset[page]
    return VOActivityControl.getInstance().getVOActivityInfo(id)?.m_bBegin ? id : 0
  }

  static isGrowthPage(activityID: number): boolean {
    const event = ActivityTableData.getData(activityID - PageOffset.growth)
    return !!event && NEW_HERO_TYPES.includes(event.activityTypeClient)
  }
}
