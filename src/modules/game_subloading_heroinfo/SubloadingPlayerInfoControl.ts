import type { LoadingCard } from '@/common/subloading/GameSubloadingView'
import { word } from '@/globals/word'
import type {
  UI_ItemSubloadingPlayer,
  UI_ItemSubloadingPlayerInfo,
  UI_ItemSubloadingRoleInfo,
} from '@/guicode/viewuicode/game_subloading'
import { hidesRival } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import {
  curShowEquipmentByHashMap,
  dressAvatar,
  fetchOutfits,
  type Outfit,
} from '@/modules/game_role_closet/dress'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { showGender } from '@/modules/panels/players'
import { showHead, showUnknownHead } from '@/modules/panels/showHead'
import type { PTCL_T_MatchRole } from '@/modules/protocol/match'
import { single } from '@/utils/single'

/** The card of the loading screen on which the two players of a battle face each other. */
export class SubloadingPlayerInfoControl implements LoadingCard<UI_ItemSubloadingPlayerInfo> {
  static readonly getInstance = single(() => new SubloadingPlayerInfoControl())

  declare private m_viewRender: UI_ItemSubloadingPlayerInfo

  initOnceWhenOnShow(view: UI_ItemSubloadingPlayerInfo): void {
    this.m_viewRender = view
  }

  updateOnShow(): void {
    const { m_viewRender: view } = this
    const match = VOGameMatchControl.getInstance()
    const [own, other] = [match.getRoleAbstract(Camp.own), match.getRoleAbstract(Camp.other)]
    showFigure(view.m_item_player_me, own)
    showFigure(view.m_item_player_other, other)
    showInfo(view.m_item_player_info_me, own)
    if (hidesRival(match.getMatchData()?.fightType ?? 0)) hideInfo(view.m_item_player_info_other)
    else showInfo(view.m_item_player_info_other, other)
  }

  updateOnHide(): void {}
}

const outfitOf = ({ fashionShow, sex }: PTCL_T_MatchRole): Outfit =>
  curShowEquipmentByHashMap(fashionShow.values[0], sex)

/** Once they have met. */
export const fetchFigures = (): void =>
  fetchOutfits(
    [Camp.own, Camp.other].map(camp => outfitOf(VOGameMatchControl.getInstance().getRoleAbstract(camp))),
  )

const showFigure = (spot: UI_ItemSubloadingPlayer, role: PTCL_T_MatchRole): void =>
  dressAvatar(spot.m_item_player, outfitOf(role))

function showInfo(panel: UI_ItemSubloadingRoleInfo, role: PTCL_T_MatchRole): void {
  panel.m_txt_name.text = role.nickName
  showGender(panel.m_item_gender, role.sex)
  showHead(panel.m_itemHead, role)
}

function hideInfo(panel: UI_ItemSubloadingRoleInfo): void {
  panel.m_txt_name.text = word('goldLeague_other_txt_name')
  showGender(panel.m_item_gender, undefined)
  showUnknownHead(panel.m_itemHead)
}
