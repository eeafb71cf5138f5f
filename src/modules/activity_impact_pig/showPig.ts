import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { UI_ItemGoldPig } from '@/guicode/viewuicode/activity_impact_pig'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import type { Component } from '@/uikit/Component'
import { VoImpactGoldPigControl, type VoImpactGoldPigData } from './vos/VoImpactGoldPigControl'

export function showPig(page: ViewControl<Component>, view: UI_ItemGoldPig, pig: VoImpactGoldPigData): void {
  const { m_rechargeTab: product, whenFull } = pig
  view.m_loader_pig.url = pig.picture
  view.m_txt_diamonds.text = product.prize[0].dropNum
  view.m_txt_info.text = pig.m_isLastBattle
    ? word('gold_pig_full')
    : word('gold_pig_fills', whenFull.prize[0].dropNum)
  view.m_bar_battles.max = pig.m_maxBattleCount
  view.m_bar_battles.value = pig.battleCount
  page.countdown(view.m_txt_left, pig.leaves, { word: 'gold_pig_leaves' })
  view.m_btn_recharge.title = word('gold_pig_break', priceText(product.money))
  view.m_btn_recharge.setClick(view, () => RechargeControl.getInstance().buy(product.id))
  VoImpactGoldPigControl.getInstance().markSeen(pig)
}
