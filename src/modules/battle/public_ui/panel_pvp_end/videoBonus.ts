import { word } from '@/globals/word'
import type { UI_PanelAddAdditional } from '@/guicode/viewuicode/game_pve'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { SendRole } from '@/modules/protocol/role'
import { DropTableDataUtils } from '@/modules/utils/drops'
import { FightAdditionalPrizeTableData } from '@/staticdata/shop'
import { FightType } from '../../base/fightTypes'
import { showAmounts } from '../end_parts/rewardTile'

// One more reward after a win, for watching a video.

const bonus = () => FightAdditionalPrizeTableData.getData(FightType.ladder)

const leftToday = (): number =>
  (bonus()?.dayNum ?? 0) - (MeControl.getInstance().getFightData(FightType.ladder)?.additionalDayNum ?? 0)

export const hasVideoBonus = (): boolean =>
  VideoAdControl.getInstance().isReady &&
  leftToday() > 0 &&
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.videoBonus)

export function showVideoBonus(panel: UI_PanelAddAdditional): void {
  const { dayNum = 0, prizeID = 0 } = bonus() ?? {}
  panel.m_txt_extra.text = word('UI_describe_78')
  panel.m_txt_num.text = leftToday()
  panel.m_txt_numMax.text = dayNum
  showAmounts(panel, DropTableDataUtils.getVecShowDropItemList(prizeID) as VOItemBase[])
}

export function watchVideo(): void {
  watchAd(VideoPlace.elsewhere, () => SendRole.__cs__p_role_receiveadditionalprize({}))
}
