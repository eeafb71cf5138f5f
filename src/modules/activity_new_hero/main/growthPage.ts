import { word } from '@/globals/word'
import type { UI_ItemHeroGrowthReward } from '@/guicode/viewuicode/activity_new_hero'
import { hint } from '@/modules/hint/hint'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showDrops } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { RechargeTableData } from '@/staticdata/shop'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ItemUtils } from '@/utils/ItemUtils'
import {
  ANY_OF_QUALITY,
  ServiceNewHeroActivityMainControl,
  type Stage,
  stageOf,
  stagesOf,
} from '../vos/ServiceNewHeroActivityMainControl'
import { heroOf, previewHero, writeOnCard } from './heroPreview'

type StageList = UIList<UI_ItemHeroGrowthReward>

const store = ServiceNewHeroActivityMainControl.getInstance

export function showStages(list: StageList, activityID: number): void {
  list.fill(stagesOf(activityID), (row, stage) => {
    row.name = `stage_${stage.id}`
    row.c_free.page = store().getunLockState(activityID, stage)
    showCondition(row, stage)
    showDrops(row.m_list_free, stage.prize.slice(0, 1))
    row.m_btn_receive.setClick(row, () =>
      SendActivity.__cs__p_activity_receivestagerewardprize({ activityID, groupID: stage.id }),
    )
    showPack(row, activityID, stage)
  })
  list.openAt(nextOf(activityID))
}

export const scrollToNext = (list: StageList, activityID: number): void =>
  list.scrollToView(nextOf(activityID), true)

/** The first prize that waits; else the first locked stage; else the last one. */
function nextOf(activityID: number): number {
  const states = stagesOf(activityID).map(stage => store().getunLockState(activityID, stage))
  return [states.indexOf('open'), states.indexOf('locked')].find(at => at >= 0) ?? states.length - 1
}

function showCondition(
  row: UI_ItemHeroGrowthReward,
  { conditionType, conditionValue: [wanted, level] }: Stage,
): void {
  const { m_unlock: card } = row
  const isAny = conditionType === ANY_OF_QUALITY
  row.c_condition.page = wanted === undefined ? 'none' : isAny ? 'quality' : 'hero'
  if (wanted === undefined) return
  if (isAny) {
    card.c_quality.selectedIndex = row.c_quality.selectedIndex = wanted
    card.m_loader_hero.url = ''
    row.m_txt_quality.text = word('new_hero_any', ItemUtils.getQualityName(wanted))
    row.m_txt_level.text = word('common_level', level)
  } else showHeroCard(card, heroOf(wanted))
  writeOnCard(card, isAny ? '' : word('common_level', level))
  card.setClick(row, () => isAny || previewHero(wanted))
}

function showPack(row: UI_ItemHeroGrowthReward, activityID: number, stage: Stage): void {
  const { rechargeID = 0 } = stageOf(stage.relationID) ?? {}
  const product = game.mayRecharge() ? RechargeTableData.getData(rechargeID) : undefined
  const state = product ? store().getunLockState(activityID, stage, stage.relationID) : 'none'
  row.c_paid.page = state
  if (!product) return
  const limit = product.limitMaxNum || product.limitMaxDayNum
  const bought = store().getRewardUnclockState(activityID, stage.relationID)?.rechargeNum ?? 0
  showDrops(row.m_list_paid, product.prize.slice(0, 2))
  row.m_label_PurchaseTimes.text = limit ? `(${limit - bought}/${limit})` : ''
  row.m_btn_vipReceive.title = priceText(product.money)
  row.m_btn_vipReceive.setClick(row, () =>
    state === 'open' ? RechargeControl.getInstance().buy(product.id) : hint('refusal_notReached'),
  )
}
