import { word } from '@/globals/word'
import { UI_ViewMythicPlusPrivilege } from '@/guicode/viewuicode/game_mythic_plus'
import { LIFE_CARD } from '@/modules/game_breaktrough/trialRules'
import { showDrops } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { CardPrize } from '../mythicRules'
import { showProduct } from '../parts'
import { mythicScenes } from '../scenes'

/** The mode's card, with its daily and its weekly prize. */
export class MythicPlusPrivilegeControl extends MythicPanel<UI_ViewMythicPlusPrivilege> {
  static readonly getInstance = single(
    () => new MythicPlusPrivilegeControl(UI_ViewMythicPlusPrivilege, mythicScenes.privilege),
  )

  protected override draw(): void {
    const { view, data, season } = this
    const row = MonthCardPrivilegeTableData.getData(LIFE_CARD)
    view.c_life_card.pageIf('owned', data.lifeCard)
    view.m_txt_info.text = word(
      'mythic_card_info',
      row?.mysticRealmPowerUpLimit,
      row?.mysticRealmDailyPowerBuyNum,
      row?.mysticRealmWeeklyRefreshNum,
    )
    showProduct(view.m_btn_buy, season.vipRechargeID)
    for (const [period, prize] of [
      ['daily', season.lifeCardDailyPrize],
      ['weekly', season.lifeCardWeeklyPrize],
    ] as const) {
      const card = view[`m_item_${period}`]
      card.c_state.page = !data.lifeCard
        ? 'locked'
        : data[`${period}LifeCardReceived`]
          ? 'claimed'
          : 'can be claimed'
      card.m_btn_receive.setClick(card, () =>
        SendRole.__cs__p_role_mysticrealmreceivelifecardprize({ type: CardPrize[period] }),
      )
      card.m_btn_refresh.visible = false
      showDrops(card.m_list_reward, prize)
    }
  }
}
