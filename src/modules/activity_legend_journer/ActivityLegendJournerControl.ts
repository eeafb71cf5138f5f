import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import {
  type UI_ItemLegendJournerGoods,
  UI_ViewActivityLegendJourner,
} from '@/guicode/viewuicode/activity_legend_journer'
import {
  type ChosenHero,
  chooseHero,
  showChosenHero,
} from '@/modules/activity_totalday_recharege/legendOffer'
import { heroesOfQuality } from '@/modules/activity_totalday_recharege/panel_chooseghero/TotalDayChooseHeroControl'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { stockText } from '@/modules/activitys/kit/packRow'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { heroOf } from '@/modules/herocultivatemain/vos/heroLists'
import { hint } from '@/modules/hint/hint'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showItem } from '@/modules/panels/drops'
import { SendActivityLegendJourner } from '@/modules/protocol/activitylegendjourner'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ActivityLegendJournerUtils as tables } from '@/modules/utils/activities'
import type { ActivityNewStageRewardGroupTableData } from '@/staticdata/activityStages'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { journeyScenes } from './scenes'
import { VoLegendJournerControl } from './vos/VoLegendJournerControl'

type Stage = ActivityNewStageRewardGroupTableData

const GUARD_MS = 400

/** The hero that the player has set, and the stages that its level opens. */
export class ActivityLegendJournerControl extends EventPage<UI_ViewActivityLegendJourner> {
  static readonly getInstance = single(
    () => new ActivityLegendJournerControl(UI_ViewActivityLegendJourner, journeyScenes.main),
  )

  private readonly store = VoLegendJournerControl.getInstance()
  private guardedUntil = 0

  private get chosen(): ChosenHero {
    const { activityID, store } = this
    const heroId = store.recordOf(activityID)?.heroID ?? 0
    const level = heroOf(heroId)?.serverData.level ?? 0
    const opensMore = this.stages.some(stage => stage.heroLevel > level && store.isOnSale(stage))
    return {
      heroId,
      info: opensMore ? word('journey_info') : '',
      choice: {
        heroes: () => this.heroes(),
        choose: heroID =>
          SendActivityLegendJourner.__cs__p_activity_newstagereward_setheroid({ activityID, heroID }),
        until: [store, 'RECORD_CHANGE'],
      },
    }
  }

  private get stages(): readonly Stage[] {
    return tables.getGroupTabVecBuyActivityID(this.activityID) ?? []
  }

  /** The highest level first: it opens the most packs. */
  private heroes(): VOItemHero[] {
    const heroes = heroesOfQuality(tables.getTabByActivityID(this.activityID)!.heroQuality)
    return heroes.sort((a, b) => b.serverData.level - a.serverData.level)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp('activity_legend_journer_context_help'),
    )
  }

  protected override draw(): void {
    const { view, store, stages } = this
    showChosenHero(view.m_item_hero, this.chosen)
    view.m_list_stage.fill(stages, (row, stage) => {
      row.name = `stage_${stage.groupID}`
      row.m_txt_level.text = word('journey_stage', stage.heroLevel)
      this.showPool(row.m_item_pool_1, stage, stage.rechargePool1)
      this.showPool(row.m_item_pool_2, stage, stage.rechargePool2)
    })
    const onSale = stages.findIndex(stage => store.isOnSale(stage))
    view.m_txt_line.visible = onSale >= 0
    view.m_list_stage.openAt(onSale, true)
  }

  private showPool(cell: UI_ItemLegendJournerGoods, stage: Stage, poolID: number): void {
    const { chosen } = this
    const product = productOf(stage, poolID, chosen.heroId)
    // It costs the same for each hero.
    const example = product ?? productOf(stage, poolID, this.heroes()[0]?.id ?? 0)
    const left = this.store.leftIn(stage, poolID)
    const isReached =
      !!product && Math.max(1, heroOf(chosen.heroId)?.serverData.level ?? 0) >= stage.heroLevel
    showItem(cell, product?.prize[0])
    cell.c_hero.pageIf('to choose', !product)
    cell.c_state.pageIf('on sale', left > 0)
    cell.m_txt_num.text = stockText(left, stage.limitRechargeNum)
    cell.m_btn_buy.c_state.pageIf('open', isReached)
    cell.m_btn_buy.title = example ? priceText(example.money) : ''
    cell.m_btn_buy.setClick(cell, () => {
      if (!product) chooseHero(chosen)
      else if (left < 1) hint('common_enough_buy_limit_tips')
      else if (!isReached) hint('journey_stage_locked', stage.heroLevel)
      else this.buy(product)
    })
  }

  private buy(product: RechargeTableData): void {
    if (clock.now() < this.guardedUntil) return
    this.guardedUntil = clock.now() + GUARD_MS
    RechargeControl.getInstance().requestRecharge(product)
  }
}

function productOf({ activityID }: Stage, poolID: number, heroId: number): RechargeTableData | undefined {
  const pool = tables.getPoolTabVecBuyActivityIDAndHeroID(activityID, poolID, heroId)
  return pool && RechargeTableData.getData(pool.rechargeID)
}
