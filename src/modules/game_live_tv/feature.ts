import { onDemand } from '@/common/subloading/onDemand'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { addEvent, eventNews } from '@/modules/activitys/events'
import { count, taskOf } from '@/modules/channel_extras/channelState'
import { noticeHooks } from '@/modules/game_notice/noticeHooks'
import { ServiceNoticeMainControl } from '@/modules/game_notice/panel_noticMain/ServiceNoticeMainControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { liveHost } from '@/modules/live/liveHost'
import { LiveEvent, LiveTasks } from '@/modules/live/liveTasks'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { intoGameHooks } from '@/modules/servechoose/intoGameHooks'
import { TimeUtils } from '@/utils/TimeUtils'
import { VoLiveTvActivityControl } from './VoLiveTvActivityControl'

const withPage = onDemand(() => import('./LiveTvActivityMainControl'))

/** The rewards around streaming. */
export function plugIn(): void {
  const store = VoLiveTvActivityControl.getInstance()
  RecieveRole.handle({ __sc__p_role_weixingetanchordata: confirmed(reply => store.updateAnchorData(reply)) })
  if (!PageGlobals.isWxGame()) return
  AreaButtonsControl.getIntance().add(EntranceId.liveTV, {
    open: () =>
      withPage(({ LiveTvActivityMainControl }) => LiveTvActivityMainControl.getInstance().scene.showScene()),
    wanted: () => true,
    redPoint: () => store.redPoint,
    changes: [[eventNews, 'EVENT_NEWS']],
  })
  addEvent(LiveEvent.tv, {
    sync: ({ m_atyID }) => ServiceNoticeMainControl.getInstance().requestGetClientUseData(m_atyID),
  })
  noticeHooks.live = { getChannelsLiveInfo: liveHost.getChannelsLiveInfo, watch: liveHost.openChannelsLive }
  intoGameHooks.checkLiveMasterID = checkLiveMasterID
}

/** Who comes by a streamer's link has earned a gift: as a new player on their first day, later as a returning one. */
function checkLiveMasterID(): void {
  const master = PageGlobals.getLiveMasterID()
  // Or one link would earn both gifts, when the player is still there on the next day.
  tellPage({ __liveMasterID: '' })
  if (!/^[1-9]\d*$/.test(master) || master === MeControl.getInstance().voRole.strId) return
  const isNew = !ServerTimeControl.getInstance().getPassDaysByZero(TimeUtils.roleCreatTime())
  count(taskOf(isNew ? LiveTasks.newPlayer : LiveTasks.comeBack))
}
