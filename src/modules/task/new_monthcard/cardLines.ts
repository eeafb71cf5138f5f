import { word } from '@/globals/word'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { checkOldFriendsMonthCardState } from '@/modules/activity_old_friends/cardDiscount'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { hint } from '@/modules/hint/hint'
import { pictureOf } from '@/modules/mall/drawings'
import { giftLine, type Line } from '@/modules/mall/shelves/lines'
import { MeControl } from '@/modules/me_data/MeControl'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { settingText } from '@/modules/utils/setting'
import type { RechargeTableData } from '@/staticdata/shop'
import { TaskState } from '../taskKinds'
import { ServiceTask } from '../vo/ServiceTask'
import { VOTaskControl } from '../vo/VOTaskControl'
import { BOTH_CARDS_TASK, CardState, CardType } from './cards'
import { type MonthlyCard, VoNewMonthCardControl } from './VoNewMonthCardControl'

// The cards as lines of a list: in the shop, and on their own page.

const buying = (row: RechargeTableData) => () => void RechargeControl.getInstance().buy(row.id)

/** What can be claimed stands first, then the lifetime card until it is owned. */
export function cardLines(): Line[] {
  const monthly = [...monthlyLines(CardType.luxury), ...monthlyLines(CardType.ordinary), ...bothCardsLines()]
  const lines = MeControl.getInstance().voRole.lifeTimeCard
    ? [...monthly, ...lifetimeLines()]
    : [...lifetimeLines(), ...monthly]
  return lines.toSorted((a, b) => Number(!!b.isDue) - Number(!!a.isDue))
}

/** The product that sells a card, and the one by which this player gets it now: who returns may pay less. */
export function productsOf(card: MonthlyCard) {
  const products = RechargeControl.getInstance()
  const [usual, cheaper] =
    card === CardType.luxury
      ? [products.luxuryYueCardRechargeTableData, products.oldFriendsVipRechargeTableData]
      : [products.yueCardRechargeTableData, products.oldFriendsNormalRechargeTableData]
  return { usual, now: (!checkOldFriendsMonthCardState(card) && cheaper) || usual }
}

export const renewText = ({ money }: RechargeTableData): string => `${word('mall_renew')} ${priceText(money)}`

/** Where nothing is sold, only the cards that the player holds have a line. */
function monthlyLines(card: MonthlyCard): Line[] {
  const cards = VoNewMonthCardControl.getInstance()
  const isLuxury = card === CardType.luxury
  const { usual, now: row } = productsOf(card)
  if (!usual || !row || !(game.mayRecharge() || cards.stateOf(card))) return []
  const key = isLuxury ? 'luxuryCard' : 'monthCard'
  return [
    giftLine({
      key,
      icon: pictureOf(key),
      title: word(usual.name),
      prize: cards.dailyPrizeOf(card),
      ...(cards.stateOf(card) === CardState.notHeld ? offerOf(card, row, usual) : holdingOf(card, row)),
    }),
  ]
}

function rightsText(card: MonthlyCard): string {
  const rights = VoNewMonthCardControl.getInstance().getMotnCardTabDataByType(card)
  if (card === CardType.ordinary)
    return word('mall_card_month_info', rights?.battleWinAddScoreNum, rights?.battleWinAddScore[0]?.dropNum)
  const chests = settingText('time_lock_box_luxury_month_card_waiting_queue')
  const prizes = rights?.cooperationGivePrizeNum
  // The shop renews its goods only for a video: without videos the card says nothing of that.
  return VideoAdControl.getInstance().isOffered
    ? word('mall_card_luxury_info', chests, rights?.randShopAddRefreshNum, prizes)
    : word('mall_card_luxury_no_refresh', chests, prizes)
}

/** What the line of a card says that the player doesn't hold. */
function offerOf(card: MonthlyCard, row: RechargeTableData, usual: RechargeTableData) {
  const days = VoNewMonthCardControl.getInstance().daysOf(card)
  return {
    info: `${word('mall_card_gives', row.prize[0]?.dropNum, days)}\n${rightsText(card)}`,
    formerMoney: row === usual ? 0 : usual.money,
    money: row.money,
    tap: buying(row),
  }
}

/** How long a held card goes on, and what its gems add. */
export function heldText(card: MonthlyCard): string {
  const cards = VoNewMonthCardControl.getInstance()
  const gems = cards.gemBonusText(card)
  const daily = gems ? word('mall_card_gem_bonus', gems) : word('new_month_card_tips_2')
  return `${word('new_month_card_tips_1', cards.daysLeft(card))} · ${daily}`
}

/** What the line of a card says that the player holds: it pays once a day, and can be renewed. */
function holdingOf(card: MonthlyCard, row: RechargeTableData) {
  const cards = VoNewMonthCardControl.getInstance()
  const isDue = cards.stateOf(card) === CardState.toClaim
  return {
    info: `${heldText(card)}\n${rightsText(card)}`,
    button: word(isDue ? 'mall_claim' : 'mall_claimed'),
    isDue,
    tap: isDue ? () => cards.requestDailyPrize(card) : undefined,
    second: game.mayRecharge()
      ? { title: priceText(row.money), info: word('mall_renew'), tap: buying(row) }
      : undefined,
  }
}

function bothCardsLines(): Line[] {
  const [task] = VOTaskControl.getInstance().getTaskListByShowType(BOTH_CARDS_TASK)
  if (!task || task.state === TaskState.taken) return []
  const isDue = task.state === TaskState.finished
  if (!isDue && !game.mayRecharge()) return []
  const look = {
    key: 'bothCards',
    icon: pictureOf('bothCards'),
    title: word('mall_card_both'),
    info: word('mall_card_both_info'),
  }
  const tap = () =>
    isDue ? ServiceTask.getInstance().requestC_Role_TakeTask(task.id) : hint('mall_card_both_info')
  const prize = task.tableData.prizeID
  return [giftLine({ ...look, prize, button: word('mall_claim'), isDue, isLocked: !isDue, tap })]
}

/** Leads over to the goods below: beside cards that pay daily, they would seem to come every day. */
export const withGoodsAtOnce = (info: string): string => `${info} · ${word('mall_card_once')}`

function onceLines(
  key: 'lifetimeCard' | 'weekCard' | 'vipCard',
  row: RechargeTableData | undefined,
  info: string,
  held: string,
): Line[] {
  if (!row || !(held || game.mayRecharge())) return []
  const look = { key, icon: pictureOf(key), title: word(row.name) }
  const offer = {
    info: withGoodsAtOnce(info),
    prize: row.prize,
    money: row.money,
    tap: buying(row),
  }
  // Whoever holds the card has its goods already, so the line offers none.
  return [giftLine({ ...look, ...(held ? { info, prize: [], button: held } : offer) })]
}

function lifetimeLines(): Line[] {
  const held = MeControl.getInstance().voRole.lifeTimeCard ? word('mall_owned') : ''
  return onceLines(
    'lifetimeCard',
    RechargeControl.getInstance().lifeTimeCardTableData,
    // The card opens the legend gems. Whoever has them open already reads of its other use.
    word(areGemsOpen() ? 'mall_card_lifetime_speed' : 'mall_card_lifetime_info'),
    held,
  )
}

export const weeksCardInfo = (): string =>
  word(
    'mall_card_week_info',
    settingText('week_card_day'),
    settingText('week_card_add_double_cooperation_prize_num'),
  )

export function weeksCardLines(): Line[] {
  const days = VoNewMonthCardControl.getInstance().weeksCardDaysLeft
  const held = days ? word('new_month_card_tips_1', days) : ''
  return onceLines(
    'weekCard',
    RechargeControl.getInstance().weeksCardRechargeTableData,
    weeksCardInfo(),
    held,
  )
}

/** It is bought once, and then leaves the shelf. */
export const vipCardLines = (): Line[] =>
  MeControl.getInstance().isVip()
    ? []
    : onceLines(
        'vipCard',
        RechargeControl.getInstance().vipCardRechargeTableData,
        word('mall_card_vip_info'),
        '',
      )
