import { GuideControl } from '@/modules/guide/GuideControl'
import { LOST_LEVEL_GUIDE } from '@/modules/guide/guideKinds'
import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { PvpRewarHeroControl } from '../panel_pvp_reward_hero/PvpRewarHeroControl'
import { PvpEndShowControl } from './PvpEndShowControl'

export function plugIn(): void {
  endScreens[FightType.guide] = ({ bWin }) => {
    const levels = VOGuideLevelControl.getInstance()
    const level = levels.getCurrentVoGuideLevel()
    if (level && !bWin) GuideControl.getInstance().jumpguideid(LOST_LEVEL_GUIDE)
    if (bWin && level?.tableData.rewardList.length) PvpRewarHeroControl.getInstance().showRewardHero()
    else PvpEndShowControl.getInstance().showPvpEndShow(bWin)
    if (bWin) levels.winCurrentLevel()
  }
}
