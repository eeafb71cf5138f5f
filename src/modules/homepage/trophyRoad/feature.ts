import { panelOnDemand } from '@/common/subloading/onDemand'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ButtonHomeRoad } from '@/guicode/viewuicode/game_homepage'
import { withChestScreens } from '@/modules/gameItems/chests'
import { DropItemMoveControl } from '@/modules/gameItems/moveItem/DropItemMoveControl'
import { isWaitingBox } from '@/modules/gameItems/rewardItems'
import { endGains } from '@/modules/item_datas/gains'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { isRefused } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { type PTCL_S_Role_Take_Score_Achievement, RecieveRole } from '@/modules/protocol/role'
import { PrizeKind } from '@/modules/themebox/vos/themeRules'
import { HomePageControl } from '../panel_homepage/HomePageControl'
import { VOItemAchievementControl } from '../vos/VOItemAchievementControl'

const store = VOItemAchievementControl.getInstance

const open = panelOnDemand(() => import('./TrophyRoadControl'), 'TrophyRoadControl')

export function plugIn(): void {
  HomePageControl.getInstance().addPart('counters', {
    view: UI_ButtonHomeRoad,
    order: 4,
    changes: [[store(), 'ACHIEVEMENT_CHANGE']],
    init: view => view.onClick(view, open),
    update: showButton,
    hasPrize: () => store().duePrizes.length > 0,
  })
  prizePlaces.push({ prizes: () => store().duePrizes, open })
  RecieveLogin.handle({
    __sc__p_role_synroledata: data => store().updateAchievementData(data.scoreAchievement),
  })
  RecieveRole.handle({
    __sc__p_role_synscoreachievementdata: data => store().updateAchievementData(data.scoreAchievement),
    __sc__p_role_take_score_achievement(reply) {
      if (!isRefused(reply)) showTaken(reply)
      endGains()
    },
  })
}

function showButton(view: UI_ButtonHomeRoad): void {
  const steps = store().m_voItemAchievementList
  const score = Math.max(0, MeControl.getInstance().voRole.score)
  // Steps that were reached once have paid, also to who has lost trophies since.
  const goal = steps.find(step => step.nextValueBest < 0)?.tableData.needMaxScore
  view.m_progress.max = goal ?? 1
  view.m_progress.value = goal ? score : 1
  view.m_progress.title = goal ? withCommas(goal) : word('trophy_road_done')
}

/** Money flies to its counter, chests open by themselves, and all else is listed. */
function showTaken({ id, type }: PTCL_S_Role_Take_Score_Achievement): void {
  const row = store().m_voItemAchievementList.find(step => step.tableData.id === id)?.tableData
  const prize = (type === PrizeKind.free ? row?.scoreReward : row?.privilegeScoreReward) ?? []
  const listed = VODropItemControl.getInstance()
    .getVecVoitemBaseByVecDropItem(prize)
    .filter(
      item =>
        !isWaitingBox(item) &&
        !DropItemMoveControl.getInstance().dropItemMove(store().m_moveStartPoint, item),
    )
  if (listed.length)
    withChestScreens(({ OpenGeneralRewardInfoControl }) =>
      OpenGeneralRewardInfoControl.getInstance().showGeneralRewardInfo(listed),
    )
}
