import { timer } from '@/engine/Timer'
import { BattleState, Camp } from '@/modules/battle/base/kinds'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { PveControl } from '@/modules/battle/base/PveControl'
import { Crossing } from '@/modules/battle/base/render/Crossing'
import { outside } from '@/modules/battle/base/seams/outside'
import { PveStateControl } from '@/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '@/modules/battle/base/tower/PveTowerControl'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { FightBattleMainControl } from '@/modules/battle/battle_mod/ui/panel_battle_main/FightBattleMainControl'
import { leaveBattle } from '@/modules/battle/public_ui/end_parts/endScreen'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import { game } from '@/modules/utils/game'
import { GuideControl } from './GuideControl'
import { GuideUtils } from './GuideUtils'
import { guideHooks } from './guideHooks'

const ENDED: readonly number[] = [BattleState.won, BattleState.failed]

const giveUpButton = () => FightBattleMainControl.getInstance().view?.m_btn_giveup

/** A step has hidden the button, which the next battle needs. */
let isShielded = false

export function plugIn(): void {
  const guide = GuideControl.getInstance()
  const battle = PveControl.getInstance()
  const phases = PveStateControl.getInstance()

  outside.startGuide = () => guide.start()
  outside.startGuideAfter = ms => {
    if (guide.getCurrentVOGuide()) timer.once(ms, guide, guide.start)
  }
  outside.isGuideFinished = () => game.guide.allDone && !VOPveControl.getInstance().isGuideMod()
  outside.guideBuildTower = GuideUtils.getGuideBuildTowerData
  outside.guideMixTower = GuideUtils.getGuideMixBuildTowerData
  outside.guideBossID = () => GuideUtils.getCurrentGuideTableData()?.bossID ?? 0
  outside.towerMixFinish = () => guide.getCurrentHandler()?.towerMixFinish?.()

  Object.assign(guideHooks, {
    isPlaying: () => phases.isPlay(),
    isOver: () => outside.isInBattle() && ENDED.includes(phases.getState()),
    pause: () => battle.pauseGame(),
    resume: () => battle.resumeGame(),
    leave() {
      if (phases.getState() === BattleState.won) VOGuideLevelControl.getInstance().winCurrentLevel()
      leaveBattle(PvePlayControl.getInstance())
    },
    setSpeed(speed) {
      battle.setSpeed(speed, 'guide')
      outside.setFrameTickSpeed(battle.getSpeed())
    },
    canSummon(camp) {
      const { sp, random_sp } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
      return sp >= random_sp
    },
    summon({ camp, heroId, index, level, mixLevel }) {
      if (outside.isInBattle())
        PveActionControl.getInstance().randomTowerGuide(camp, heroId, index, level, mixLevel)
    },
    ownPieces: () => PveTowerControl.getInstance().getTowerArrayByCamp(Camp.own).length,
    levelUpCard: () => (outside.isInBattle() ? PvePlayControl.getInstance().getCanLevelUpItem() : undefined),
    sentMonster: () => Crossing.sent,
    // This battle has no button that sells.
    functionButtons() {
      isShielded = true
      return [undefined, giveUpButton()]
    },
  } satisfies typeof guideHooks)
}

export function exit(): void {
  const button = giveUpButton()
  if (isShielded && button) button.visible = true
  isShielded = false
}
