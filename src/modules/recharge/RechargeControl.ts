import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { mayPay } from '@/modules/activity_cid_testing/ageChecks'
import { VOTicketControl } from '@/modules/game_ticket/vos/VOTicketControl'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { expectGains } from '@/modules/item_datas/gains'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import {
  type PTCL_S_Role_SynRandRechargeData,
  type PTCL_T_Role_Recharge,
  SendLogin,
} from '@/modules/protocol/login'
import { SendMall } from '@/modules/protocol/mall'
import { OldFriendBackRechargeTableDataUtils } from '@/modules/utils/oldFriends'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { fromTables } from '@/staticdata/fromTables'
import { RandRechargeTableData } from '@/staticdata/funds'
import { RechargeTableData } from '@/staticdata/shop'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { passesClickGuard } from './clickGuard'
import { requestPayPre } from './preOrder'
import { ExtraType } from './products'
import { hostRefuses } from './refusals'

export interface VORechargeCountData {
  readonly rechargeID: number
  /** The bonus of the first purchase has been had. */
  readonly bFirstPrize: boolean
  readonly dayNum: number
  readonly totalNum: number
}

export interface VORandRechargeUnitData {
  readonly rechargeID: number
  readonly buyNum: number
}

export interface VORandRechargeGroupData {
  readonly groupID: number
  /** Seconds until the offers are replaced, and until the player may ask for others. */
  readonly nextRefreshCDTime: number
  readonly nextHandRefreshCD: number
  readonly dayHandRefreshNum: number
  readonly vecUnits: readonly VORandRechargeUnitData[]
}

const OFFER = 'CD_MALL_RAND_RECHARGE_EVERY_DAY_SPECIAL_OFFER'
export const OFFER_REFRESH_CD = `${OFFER}_BTN_REFRESH`
export const offerCD = (rechargeID: number, groupID: number): string => `${OFFER}-${rechargeID}-${groupID}`

const products = fromTables(() => all(RechargeTableData))
const offers = fromTables(() => all(RandRechargeTableData))

const cardRow = (extraType: number, forReturners = false): RechargeTableData | undefined =>
  products().findLast(
    row =>
      row.extraType === extraType &&
      forReturners === !!OldFriendBackRechargeTableDataUtils.getDataByRecharge(row.id)?.rechargeID,
  )

/** Counts or offers have changed. */
type RechargeEvent = 'EVENT_RECHARGE_CHANGE'

/** Every purchase for money starts here. Keeps how often each product was bought, and the shop's special offers. */
export class RechargeControl extends Dispatcher<RechargeEvent> {
  static readonly getInstance = single(() => new RechargeControl())

  randRechargeGroupID = 0
  readonly requestPayPre = requestPayPre

  private readonly role = perRole(() => ({
    counts: new HashMap<number, PTCL_T_Role_Recharge>(),
    /** As they were before the last purchase. */
    formerCounts: new HashMap<number, PTCL_T_Role_Recharge>(),
    offers: undefined as VORandRechargeGroupData | undefined,
  }))

  // --- buying ---

  /** For a button: like `requestRecharge`, and a second tap soon after is turned away. */
  buy(rechargeID: number, count = 1): boolean {
    const row = RechargeTableData.getData(rechargeID)
    return !!row && passesClickGuard() && this.requestRecharge(row, count)
  }

  /** The same without that guard. */
  request(rechargeID: number): boolean {
    const row = RechargeTableData.getData(rechargeID)
    return !!row && this.requestRecharge(row)
  }

  /** False if the purchase is refused; the player has been told why. */
  requestRecharge(row: RechargeTableData, count = 1): boolean {
    if (!mayPay(row.money) || this.refusesMore(row) || hostRefuses()) return false
    const tickets = VOTicketControl.getInstance()
    const needed = row.isTicket ? 0 : row.ticketNum * count
    // What was paid too late comes back as tickets, in a mail: nobody is to pay a second time beside it.
    if (needed && leadToPrize(setting('recharge_ticket_id'), needed)) return false
    if (needed && tickets.isShowTicketScene(needed)) tickets.showTicketScene(row.id, count)
    else this.order(row.id, count, false)
    return true
  }

  /** Sends the order as it is. */
  order(rechargeID: number, rechargeNum: number, isTicket: boolean): void {
    SendLogin.__cs__p_recharge_role_recharge({ rechargeID, rechargeNum, isTicket })
    expectGains()
  }

  private refusesMore(row: RechargeTableData): boolean {
    if (!this.isSoldOut(row)) return false
    hint(this.isGoneForGood(row) ? 'UI_describe_53' : 'chaogong_today_num_is_complete')
    return true
  }

  // --- counts ---

  resetRecharge(counts: HashMap<number, PTCL_T_Role_Recharge>): void {
    this.role.formerCounts = this.role.counts
    this.role.counts = counts
    this.event('EVENT_RECHARGE_CHANGE')
  }

  countOf(rechargeID: number): VORechargeCountData {
    const { bFirstPrize = false, dayNum = 0, totalNum = 0 } = this.role.counts.getObj(rechargeID) ?? {}
    return { rechargeID, bFirstPrize, dayNum, totalNum }
  }

  /**
   * Whether the product that was just paid had its first purchase before. The page may have been loaded anew at the till.
   */
  m_isDouble(rechargeID: number): boolean {
    return !!this.role.formerCounts.getObj(rechargeID)?.bFirstPrize
  }

  /** The day's, the season's or the total limit is reached. */
  isSoldOut(row: RechargeTableData): boolean {
    const { id, limitMaxDayNum } = row
    return (!!limitMaxDayNum && this.countOf(id).dayNum >= limitMaxDayNum) || this.isGoneForGood(row)
  }

  /** Tomorrow brings no more of it. */
  private isGoneForGood({ id, limitMaxNum, limitSeasonNum }: RechargeTableData): boolean {
    // Of what is limited by the season, the server counts only this season's.
    const most = limitSeasonNum || limitMaxNum
    return !!most && this.countOf(id).totalNum >= most
  }

  // --- cards ---

  get vipCardRechargeTableData() {
    return cardRow(ExtraType.vipCard)
  }
  get yueCardRechargeTableData() {
    return cardRow(ExtraType.monthCard)
  }
  get oldFriendsNormalRechargeTableData() {
    return cardRow(ExtraType.monthCard, true)
  }
  get luxuryYueCardRechargeTableData() {
    return cardRow(ExtraType.luxuryMonthCard)
  }
  get oldFriendsVipRechargeTableData() {
    return cardRow(ExtraType.luxuryMonthCard, true)
  }
  get weeksCardRechargeTableData() {
    return cardRow(ExtraType.weeksCard)
  }
  get lifeTimeCardTableData() {
    return cardRow(ExtraType.lifeTimeCard)
  }

  // --- special offers ---

  get randRecharge(): VORandRechargeGroupData | undefined {
    return this.role.offers
  }

  requestRandRechargeGroup(groupID: number): void {
    SendMall.__cs__p_role_getrandrecharge({ groupID })
  }

  restRandRechargeData({ groupData }: PTCL_S_Role_SynRandRechargeData): void {
    const { units, ...group } = groupData
    const hasOffers = group.groupID || group.nextRefreshCDTime
    const vecUnits = hasOffers
      ? units.keys.map((rechargeID, at) => ({ rechargeID, ...units.values[at] }))
      : []
    const countdowns = GameCDControl.getInstance()
    countdowns.update(OFFER_REFRESH_CD, group.nextHandRefreshCD)
    for (const { rechargeID } of vecUnits)
      countdowns.update(offerCD(rechargeID, group.groupID), group.nextRefreshCDTime)
    this.role.offers = { ...group, vecUnits }
    this.event('EVENT_RECHARGE_CHANGE')
  }

  /** How often an offer may be bought. */
  offerLimit(rechargeID: number, groupID: number): number {
    return offers().find(({ id, group }) => id === rechargeID && group === groupID)?.buyNum ?? 0
  }

  isTimedSpecialsOver(rechargeID: number, groupID: number, bought: number): boolean {
    const dayLimit = RechargeTableData.getData(rechargeID)?.limitMaxDayNum
    return (
      bought >= this.offerLimit(rechargeID, groupID) ||
      (!!dayLimit && this.countOf(rechargeID).dayNum >= dayLimit)
    )
  }
}
