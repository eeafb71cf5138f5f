import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { ServiceMallControl } from '@/modules/mall/vo/ServiceMallControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendMonthCardRewardPrizeMsg } from '@/modules/protocol/monthcardrewardprizemsg'
import { shownDrops } from '@/modules/utils/drops'
import { setting, settingText } from '@/modules/utils/setting'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { VOTaskControl } from '../vo/VOTaskControl'
import { BOTH_CARDS_TASK, CardState, CardType } from './cards'

/** The role's fields and the settings of each card that runs by the month. */
const MONTHLY = {
  [CardType.ordinary]: {
    began: 'monthCardTime',
    bought: 'monthCardNum',
    claimed: 'monthCardPrize',
    days: 'privilege_month_card_day',
    prize: 'privilege_month_card_prizeid',
    gems: 'privilege_month_card_gemid',
  },
  [CardType.luxury]: {
    began: 'luxuryMonthCardTime',
    bought: 'luxuryMonthCardNum',
    claimed: 'luxuryMonthCardPrize',
    days: 'privilege_luxury_month_card_day',
    prize: 'privilege_luxury_month_card_prizeid',
    gems: 'privilege_luxury_month_card_gemid',
  },
} as const

export type MonthlyCard = keyof typeof MONTHLY

const role = () => MeControl.getInstance().voRole
const daysSince = (time: number): number => ServerTimeControl.getInstance().getPassDaysByZero(time)

/** Which cards the player holds, and what they allow. All of it follows from the role's record. */
export class VoNewMonthCardControl {
  static readonly getInstance = single(() => new VoNewMonthCardControl())

  /** One of `CardState`: 0 while the card is not held. */
  checkMonthCardState(): number {
    return this.stateOf(CardType.ordinary)
  }

  checkLuxuryMonthCardState(): number {
    return this.stateOf(CardType.luxury)
  }

  get nomalMotncardData(): MonthCardPrivilegeTableData | undefined {
    return this.getMotnCardTabDataByType(CardType.ordinary)
  }

  get luxuryMotncardData(): MonthCardPrivilegeTableData | undefined {
    return this.getMotnCardTabDataByType(CardType.luxury)
  }

  getMotnCardTabDataByType(cardType: number): MonthCardPrivilegeTableData | undefined {
    return MonthCardPrivilegeTableData.getData(cardType)
  }

  /** Only while the card is held. */
  privilegesOf(card: MonthlyCard): MonthCardPrivilegeTableData | undefined {
    return this.stateOf(card) ? this.getMotnCardTabDataByType(card) : undefined
  }

  stateOf(card: MonthlyCard): number {
    if (this.daysLeft(card) <= 0) return CardState.notHeld
    const claimed = role()[MONTHLY[card].claimed]
    return claimed && daysSince(claimed) < 1 ? CardState.claimed : CardState.toClaim
  }

  daysOf(card: MonthlyCard): number {
    return setting(MONTHLY[card].days)
  }

  daysLeft(card: MonthlyCard): number {
    const { began, bought } = MONTHLY[card]
    return role()[began] && Math.ceil(this.daysOf(card) * role()[bought] - daysSince(role()[began]))
  }

  get weeksCardDaysLeft(): number {
    const { weeksCardTime } = role()
    // Its first day may be tomorrow.
    const passed = Math.max(0, daysSince(weeksCardTime))
    return weeksCardTime && Math.max(0, setting('week_card_day') - passed)
  }

  /** A card is held, or something waits to be taken. */
  get isOfUse(): boolean {
    const held = [role().lifeTimeCard, this.checkMonthCardState(), this.checkLuxuryMonthCardState()]
    return held.some(Boolean) || this.duePrizes.length > 0
  }

  /** What today's cards still hold, and the prize for having had both. */
  get duePrizes(): Drop[] {
    const ofToday = ([CardType.ordinary, CardType.luxury] as const)
      .filter(card => this.stateOf(card) === CardState.toClaim)
      .flatMap(card => this.dailyPrizeOf(card))
    return [...ofToday, ...VOTaskControl.getInstance().duePrizesOf(BOTH_CARDS_TASK)]
  }

  /** With what legend gems add for whoever has the lifetime card. */
  dailyPrizeOf(card: MonthlyCard): Drop[] {
    return this.usualPrizeOf(card).map((drop, at) => ({
      ...drop,
      dropNum: drop.dropNum + this.gemBonus(card, at),
    }))
  }

  /** Which items of the daily prize gems raise, and by how many percent, such as "Diamonds +20%"; "" without a gem. */
  gemBonusText(card: MonthlyCard): string {
    return this.usualPrizeOf(card)
      .flatMap((drop, at) => {
        const percent = Math.round((this.gemBonus(card, at) / drop.dropNum) * 100)
        const name = VODropItemControl.getInstance().getVoItemByDropItem(drop)?.getName()
        return percent ? `${name} +${percent}%` : []
      })
      .join(', ')
  }

  private usualPrizeOf(card: MonthlyCard): readonly Drop[] {
    return shownDrops(setting(MONTHLY[card].prize))
  }

  private gemBonus(card: MonthlyCard, place: number): number {
    const gem = settingText(MONTHLY[card].gems).split('|')[place]
    return role().lifeTimeCard && gem
      ? VOItemLegendGemControl.getInstance().prizeBonusOf(Number(gem.split(',')[1]))
      : 0
  }

  requestDailyPrize(card: MonthlyCard): void {
    if (card === CardType.luxury) this.requestReceiveLuxuryMonthCardPrize()
    else ServiceMallControl.getInstance().requestC_Role_ReceiveMonthCardPrize()
  }

  requestReceiveLuxuryMonthCardPrize(): void {
    SendMonthCardRewardPrizeMsg.__cs__p_role_receiveluxurymonthcardprize({})
  }
}
