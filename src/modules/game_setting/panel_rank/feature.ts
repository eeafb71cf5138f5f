/*
 * Ties the rank lists to the home page and the settings, and asks for the hall of fame on arrival
 * and at each weekly refresh. The entrance and the settings share one test for news and one list
 * of changes, so their red points agree.
 */
import { HomeControl } from '@/modules/home/control/HomeControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { WeeklyTimeRefreshControl } from '@/utils/WeeklyTimeRefreshControl'
import { openRanks } from './openRanks'
import { rankHooks } from './rankHooks'
import { HallOfFameRequestControl } from './vos/HallOfFameRequestControl'

export function plugIn(): void {
  const hall = HallOfFameRequestControl.getInstance()
  const hasNews = (): boolean => hall.checkRedPoint()
  const changes = [[hall, 'HALL_CHANGE']] as const

  AreaButtonsControl.getInstance().add(EntranceId.ranks, {
    open: openRanks,
    // Looks the hook up at each call, so a function put there after this plug-in has run counts
    // too.
    wanted: () => !rankHooks.isCompetitionOpen(),
    redPoint: hasNews,
    changes,
  })
  VORedPointClientControl.getInstance().addSettingNews(hasNews, changes)
  HomeControl.getInstance().on('EVENT_ARRIVED', hall, hall.requestHallOfFameRankData)
  WeeklyTimeRefreshControl.getInstance().on('WEEKLY_TIME_REFRESH', hall, hall.requestHallOfFameRankData)
}
