/*
 * Connects the notices to the rest of the game when `plugIn` runs. The announcement is requested
 * on the switch to the launch state, unread news feeds the red point of the settings, and the
 * clock notice joins the pop-ups. Server replies about an activity's client data go to the control
 * that decides whether the live tab is wanted.
 */
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { RecieveActivity } from '@/modules/protocol/activity'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { clockNotice } from './clockNotice'
import { ServiceNoticeMainControl } from './panel_noticMain/ServiceNoticeMainControl'
import { VONoticeControl } from './VONoticeControl'

export function plugIn(): void {
  const store = VONoticeControl.getInstance()
  GameStateControl.getInstance().on('EVENT_WHEN_SWITCH', store, (state: number) => {
    if (state === GameState.launch) store.updateUrlObject()
  })
  VORedPointClientControl.getInstance().addSettingNews(() => store.hasNews, [[store, 'NOTICE_CHANGE']])
  PopSceneControl.getInstance().add(PopType.serverClock, clockNotice)
  RecieveActivity.handle({
    __sc__p_activity_getclientusedata: reply =>
      ServiceNoticeMainControl.getInstance().recieveClientUseData(reply),
  })
}
