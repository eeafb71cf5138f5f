import { filesOf } from '@/common/scene/filesOf'
import {
  UI_ViewCooperationGuideMarks,
  UI_ViewGameFightCooperation,
} from '@/guicode/viewuicode/game_fight_coopertion'
import { bestRound, rewardsLeft, today } from '@/modules/gameMatch/cooperation/coopDay'
import { paysOnlyOnce } from '@/modules/gameMatch/cooperation/coopRules'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { CoopGuideRationRoundTableData, CoopRationRoundTableData } from '@/staticdata/matches'
import { FightType } from '../../base/fightTypes'
import { NetMod } from '../../base/kinds'
import { hud } from '../../base/seams/hud'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { withCard } from '../../public_ui/end_parts/prizeMedals'
import { setCooperationGuideVisible } from '../../public_ui/panel_pve_cooperation_describe/guideMarks'
import { PveCooperationDescribeControl } from '../../public_ui/panel_pve_cooperation_describe/PveCooperationDescribeControl'
import { coopHudHooks } from './coopHudHooks'
import { GameFightCooperationControl } from './GameFightCooperationControl'

const isCooperation = (): boolean => VOPveControl.getInstance().isCooperationMod()

/** Of theme medals come no more than are left to win, and the player's card doubles those. */
const medalsDue = (drop: Drop): Drop =>
  drop.dropType === DropType.themeMedals
    ? { ...drop, dropNum: withCard(Math.min(drop.dropNum, MeControl.getInstance().ThemeMedalNum)) }
    : drop

/** One battle may pay several of the day's rewards. A reload forgets the choice, and the match doesn't. */
function rewardsDue(round: number): number {
  const isWithPerson = VOPveControl.getInstance().netMod === NetMod.online
  if (isWithPerson && paysOnlyOnce(round, bestRound())) return 1
  const [, wanted = 1] = VOGameMatchControl.getInstance().getMatchParams()
  return Math.max(1, Math.min(wanted, rewardsLeft())) + Number(today().cooperationExtra)
}

export function plugIn(): void {
  const panel = GameFightCooperationControl.getInstance()
  const slides = PveCooperationDescribeControl.getInstance
  hud.waveBegan = wave => panel.waveBegan(wave)
  hud.setBossIcon = () => panel.setBossIcon()

  coopHudHooks.blocks[FightType.cooperation] = {
    isRewarded: () => rewardsLeft() > 0,
    rewardPreview(round, isRewarded) {
      const row = CoopRationRoundTableData.getData(round)
      const drops = isRewarded
        ? row?.prizePreview.map(drop => ({ ...drop, dropNum: rewardsDue(round) * drop.dropNum }))
        : row?.prizePreviewUpper
      return drops?.map(medalsDue).filter(({ dropNum }) => dropNum > 0)
    },
  }
  coopHudHooks.blocks[FightType.cooperationGuide] = {
    view: UI_ViewCooperationGuideMarks,
    shown(marks: UI_ViewCooperationGuideMarks) {
      setCooperationGuideVisible(marks, 0)
      slides().startGuide()
    },
    waveBegan: (wave, marks: UI_ViewCooperationGuideMarks) => setCooperationGuideVisible(marks, wave),
    hidden: () => slides().stopGuide(),
    rewardPreview: round => CoopGuideRationRoundTableData.getData(round)?.prizePreview,
  }
}

export function files() {
  const block = coopHudHooks.blocks[VOPveControl.getInstance().typeMod]?.view
  return isCooperation() ? [...filesOf(UI_ViewGameFightCooperation), ...(block ? filesOf(block) : [])] : []
}
