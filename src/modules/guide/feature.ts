import { AssetControl } from '@/common/assets/AssetControl'
import { filesOf } from '@/common/scene/filesOf'
import { sceneHooks } from '@/common/scene/sceneHooks'
import { timer } from '@/engine/Timer'
import { UI_ViewGuideHint } from '@/guicode/viewuicode/game_guide'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { GuideControl } from './GuideControl'
import { GuideUtils } from './GuideUtils'
import { GuideType } from './guideKinds'
import { VOGuideStateControl } from './vos/VOGuideStateControl'

export function plugIn(): void {
  const guide = GuideControl.getInstance()
  const shared = VOGuideStateControl.getInstance()
  const states = GameStateControl.getInstance()
  const row = GuideUtils.getCurrentGuideTableData

  sceneHooks.guide.opened = sceneId => guide.opened(sceneId)
  sceneHooks.guide.start = () => guide.start()
  game.guide.isRunning = () => game.guidePlanID() > 0 && !shared.m_allGuideEndBol
  game.guide.connected = id => shared.getConnectId(id)
  game.guide.holdsSeasonStrip = () => row()?.guideType === GuideType.seasonClick

  MeControl.getInstance().on('ROLE_SYNCED', guide, guide.updateGuideId)
  // The story or home comes first.
  MeControl.getInstance().on('ROLE_SYNCED', shared, () => {
    if (game.guide.isRunning()) AssetControl.getInstance().fetchAhead(filesOf(UI_ViewGuideHint))
  })
  MeControl.getInstance().on('PLEYER_LEVEL_CHANGE', shared, () => {
    shared.m_islevelup = true
  })
  states.on('EVENT_WHEN_RELOGIN', guide, guide.clearReloginHandler)
  states.on('EVENT_WHEN_SWITCH', guide, (state: number) => {
    // The tap that leaves a screen still completes its step.
    if (state === GameState.loading) timer.atFrameEnd(guide, guide.suspend)
    else if (state === GameState.home && !shared.m_allGuideEndBol) guide.updateGuideId()
  })

  RecieveRole.handle({ __sc__p_role_setguide() {} })
}
