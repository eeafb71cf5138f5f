import { SceneControl } from '@/common/scene/SceneControl'
import { GuideUtils } from '@/modules/guide/GuideUtils'
import { GuideType } from '@/modules/guide/guideKinds'
import { game } from '@/modules/utils/game'
import { FightType } from '../../base/fightTypes'
import { HelperControl } from '../../base/helper/HelperControl'
import { extras } from '../../base/seams/extras'
import { hud } from '../../base/seams/hud'
import { parts } from '../../base/seams/parts'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { PvePlayChatControl } from '../panel_pve_play/PvePlayChatControl'
import { hudScenes } from '../panel_pve_play/scenes'
import { PveHelperControl } from './PveHelperControl'

const OVER_FIELD: ReadonlySet<number> = new Set(
  Object.values(hudScenes).flatMap(scene => (scene === hudScenes.sceneBuffs ? [] : scene.id)),
)

/** The hand would lie on top of the chat, of a question, or of the lists of emotes and scene buffs. */
const isFieldInSight = (): boolean =>
  !PvePlayChatControl.getInstance().isListOpen &&
  SceneControl.getInstance()
    .scenes()
    .every(({ sceneId, row }) => OVER_FIELD.has(sceneId) || row.longtime)

/**
 * In the tutorial it speaks while no step does; afterwards for whoever lets themselves be assisted. The co-op lesson
 * has slides of its own.
 */
function isWanted(): boolean {
  const battle = VOPveControl.getInstance()
  if (battle.isGuideMod()) return GuideUtils.getCurrentGuideTableData()?.guideType === GuideType.panelOpen
  return battle.typeMod !== FightType.cooperationGuide && game.assitBattleOpenState() && isFieldInSight()
}

export function plugIn(): void {
  const helper = HelperControl.getInstance()
  const hand = PveHelperControl.getInstance()
  parts.helper = {
    begin: () => helper.addHelper(false),
    refresh(elapsedMs) {
      helper.setHelperActive(isWanted())
      helper.refresh(elapsedMs)
    },
    destroy: () => helper.destroy(),
  }
  extras.resetHelper = () => helper.resetHelper()
  extras.resetMixHelper = () => helper.resetMixHelper()
  hud.setHelper = (advice, a, b) => hand.setHelper(advice, a, b)
  hud.hideHelper = () => {
    if (hand.isOnStage) hand.hideScene()
  }
}
