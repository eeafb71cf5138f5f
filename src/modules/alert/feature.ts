import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { AlertControl } from './panel_normal_alert/AlertControl'
import { TTFeedAlertControl } from './panel_normal_alert/TTFeedAlertControl'
import { alertScenes } from './scenes'

export function plugIn(): void {
  const alert = AlertControl.getInstance()
  const states = GameStateControl.getInstance()
  states.on('EVENT_WHEN_RELOGIN', alert, alert.endQuestion)
  states.on('EVENT_WHEN_SWITCH', alert, (_state: number, before: number) => {
    if (before === GameState.home) alert.leaveHome()
  })
  const midnight = ZeroTimeRefreshControl.getInstance()
  midnight.on('ZERO_TIME_REFRESH', alert, alert.beginDay)

  PopSceneControl.getInstance().add(PopType.feedAlert, {
    scene: alertScenes.feed,
    isDue: () => TTFeedAlertControl.getInstance().getTTFeedAlert(),
    open: () => TTFeedAlertControl.getInstance().scene.showScene(),
  })
}
