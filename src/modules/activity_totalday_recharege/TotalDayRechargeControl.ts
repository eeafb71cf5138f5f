import { word } from '@/globals/word'
import { UI_ViewActivityTotalDayGift } from '@/guicode/viewuicode/activity_totalday_gift'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { SendActivity } from '@/modules/protocol/activity'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { shownDrops } from '@/modules/utils/drops'
import { game } from '@/modules/utils/game'
import { RechargeTableData } from '@/staticdata/shop'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { type LegendOffer, showLegendOffer } from './legendOffer'
import { type HeroChoice, heroesOfQuality } from './panel_chooseghero/TotalDayChooseHeroControl'
import { totalDayScenes } from './scenes'
import { type Day, daysOf, VoTotalDayRechargeControl } from './vos/VoTotalDayRechargeControl'

type Step = Pick<LegendOffer, 'step' | 'rechargeID' | 'prizeTitle' | 'prize' | 'claim'>

const isBoughtToday = ({ rechargeID }: Day): boolean =>
  RechargeControl.getInstance().isSoldOut(RechargeTableData.getData(rechargeID)!)

/** A purchase a day, each with its prize, and the chosen hero for all of them. */
export class TotalDayRechargeControl extends EventPage<UI_ViewActivityTotalDayGift> {
  static readonly getInstance = single(
    () => new TotalDayRechargeControl(UI_ViewActivityTotalDayGift, totalDayScenes.main),
  )

  private readonly store = VoTotalDayRechargeControl.getInstance()

  protected override draw(): void {
    const { store, activityID, isTooLate } = this
    // A hero that is out of reach is neither shown nor chosen any more.
    const heroId = isTooLate ? 0 : (store.recordOf(activityID)?.itemID ?? 0)
    const days = daysOf(activityID).length
    this.view.m_txt_line.visible = !isTooLate && Number.isFinite(this.daysToSpare)
    const step = this.dayStep() ?? this.finalStep()
    showLegendOffer(this.view.m_item_offer, {
      heroId,
      info: step.step === 'last day done' ? '' : this.info,
      choice: isTooLate ? undefined : this.choice,
      days,
      bought: store.boughtDays(activityID).length,
      ...step,
    })
  }

  private get choice(): HeroChoice {
    const { store, activityID } = this
    return {
      heroes: () => heroesOfQuality(HeroQuality.legend),
      choose: itemID => SendActivity.__cs__p_activity_settotaldayrechargehero({ activityID, itemID }),
      until: [store, 'RECORD_CHANGE'],
    }
  }

  /** How many of the days that are left needn't be bought for the hero. All, once it is earned, or where none can be. */
  private get daysToSpare(): number {
    const all = daysOf(this.activityID)
    const bought = this.store.boughtDays(this.activityID).length
    const daysLeft = Math.ceil(this.activity.leftSeconds / DAY_SECONDS) - Number(isBoughtToday(all[0]))
    return bought < all.length && game.mayRecharge() ? daysLeft - (all.length - bought) : Infinity
  }

  private get isTooLate(): boolean {
    return this.daysToSpare < 0
  }

  private get info(): string {
    const cards = this.activity.m_activityTableData.param1
    if (this.isTooLate) return word('total_day_too_late')
    if (this.daysToSpare === Infinity) return ''
    return this.daysToSpare
      ? word('total_day_info', daysOf(this.activityID).length, cards)
      : word('total_day_each_day', cards)
  }

  /** The day whose prize waits, or else the next to buy. After the last purchase that day stays, since none follows. */
  private dayStep(): Step | undefined {
    const { store, activityID } = this
    const unclaimed = store.unclaimedDay(activityID)
    if (unclaimed) return this.stepOf(unclaimed, 'claim')
    const bought = store.boughtDays(activityID)
    const next = daysOf(activityID).at(bought.length)
    if (!next) return undefined
    if (!isBoughtToday(next)) return this.stepOf(next, 'buy')
    // Today's purchase may be known before its day is, or belong to a round that was ended by hand.
    return this.activity.isLastDay
      ? this.stepOf(bought.at(-1) ?? next, 'last day done')
      : this.stepOf(next, 'wait')
  }

  private stepOf(day: Day, step: Step['step']): Step {
    const { activityID } = this
    return {
      step,
      rechargeID: day.rechargeID,
      prizeTitle: word('SigInSendGift_8', day.dayID),
      prize: shownDrops(day.dropID),
      claim: () => SendActivity.__cs__p_acticity_sendtotaldayrechargeprize({ activityID }),
    }
  }

  private finalStep(): Step {
    const { activityID } = this
    return {
      step: 'claim',
      rechargeID: 0,
      prizeTitle: word('legend_offer_final'),
      prize: this.store.finalPrize(this.activity),
      claim: () => SendActivity.__cs__p_acticity_receivetotaldayrechargefinalprize({ activityID }),
    }
  }
}
