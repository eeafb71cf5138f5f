import { word } from '@/globals/word'
import type { UI_ItemCaptainTreasureProgress } from '@/guicode/viewuicode/activity_captain_treasure'
import { priceText } from '@/modules/recharge/priceText'
import type { VOCaptainTreasureProgress } from './vos/VOCaptainTreasure'

export function showProgress(row: UI_ItemCaptainTreasureProgress, progress: VOCaptainTreasureProgress): void {
  const { condRechargeNum, progressMaxValue: max, progressNowValue: value, isMixType } = progress
  row.c_state.page = isMixType ? 'last one reached' : value === max ? 'reached' : 'on the way'
  row.m_prpgress_money.max = max
  row.m_prpgress_money.value = value
  row.m_prpgress_money.m_title.text = value < max ? word('captain_next_step', priceText(max - value)) : ''
  row.m_txt_moneyNum.text = priceText(condRechargeNum)
}
