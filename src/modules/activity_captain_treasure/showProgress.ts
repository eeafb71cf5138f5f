import { word } from '@/globals/word'
import type { UI_ItemCaptainTreasureProgress } from '@/guicode/viewuicode/activity_captain_treasure'
import { priceText } from '@/modules/recharge/priceText'
import type { VOCaptainTreasureProgress } from './vos/VOCaptainTreasure'

export function showProgress(row: UI_ItemCaptainTreasureProgress, progress: VOCaptainTreasureProgress): void {
  const { condRechargeNum, progressMaxValue: max, progressNowValue: value, missing, isMixType } = progress
  row.c_state.page = isMixType ? 'last one reached' : missing ? 'on the way' : 'reached'
  row.m_prpgress_money.max = max
  row.m_prpgress_money.value = value
  row.m_prpgress_money.m_title.text = missing ? word('captain_next_step', priceText(missing)) : ''
  row.m_txt_moneyNum.text = priceText(condRechargeNum)
}
