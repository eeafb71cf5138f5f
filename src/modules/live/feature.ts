/*
 * Connects the host's stream signals to the game. The reply handler is registered on every
 * platform, while the rest is set up only in the WeChat game. There the page reports a stream's
 * begin or end to `LiveControl`, whose change event then mutes the sound and updates the studio.
 */
import { SoundControl } from '@/common/sound/SoundControl'
import { onDemand } from '@/common/subloading/onDemand'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { RecieveRole } from '@/modules/protocol/role'
import { LiveControl } from './LiveControl'

/**
 * Imports the studio on demand, so whatever uses it must go through this callback.
 */
const withStudio = onDemand(() => import('./studio'))

/** Streaming on the host's live service. */
export function plugIn(): void {
  RecieveRole.handle({
    __sc__p_role_wxgetlivecreateroomactivityid: reply =>
      withStudio(studio => studio.updateCreateRoomActivityID(reply)),
  })
  if (!PageGlobals.isWxGame()) return
  const live = LiveControl.getInstance()
  tellPage({ onLiveState: (isLive: boolean) => (isLive ? live.startLive() : live.endLive()) })
  live.on('LIVE_CHANGE', live, () => {
    // Music would drown the streamer's voice.
    SoundControl.getInstance().hush(live.getIsLiveing())
    withStudio(studio => studio.follow(live.getIsLiveing()))
  })
  GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', live, live.leave)
  HomeControl.getInstance().on('EVENT_ARRIVED', live, live.comeBack)
}
