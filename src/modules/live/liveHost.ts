import { guarded } from '@/engine/report'
import { callPage } from '@/globals/PageGlobals'

const host =
  <Values extends readonly unknown[] = []>(name: string) =>
  (...values: Values): void =>
    void guarded(name, callPage, undefined, [name, ...values])

/** The `status` of the official channel while it streams. */
export const BROADCASTING = 2

/** The host's live service. It tells of a stream's begin and end by calling the page's `onLiveState(isLive)`. */
export const liveHost = {
  startGameLive: host('__startGameLive'),
  getUserCurrentGameliveInfo: host<[answer: (info?: { feedId?: string }) => void]>(
    '__getUserCurrentGameliveInfo',
  ),
  getGameLiveDetails: host<[feedId: string, answer: (json: string) => void]>('__getGameLiveDetails'),
  getChannelsLiveInfo: host<[answer: (info?: { readonly status: number }) => void]>('__getChannelsLiveInfo'),
  openChannelsLive: host('__openChannelsLive'),
  openChannelsLiveCollection: host<[openIds: readonly string[]]>('__openChannelsLiveCollection'),
  setActivityID: host<[room: { query: string; activityId: number; subTitle: string }]>('setActivityID'),
  setFightType: host<[fightType: number]>('setFightType'),
}
