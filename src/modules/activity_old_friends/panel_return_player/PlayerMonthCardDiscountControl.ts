import { word } from '@/globals/word'
import type { UI_ViewMonthCardPage } from '@/guicode/viewuicode/activity_old_friends'
import { hint } from '@/modules/hint/hint'
import { pictureOf } from '@/modules/mall/drawings'
import { openMonthCards } from '@/modules/mall/mallWays'
import { giftLine, type Line, showLines } from '@/modules/mall/shelves/lines'
import { PartControl } from '@/modules/panels/PartControl'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { heldText } from '@/modules/task/new_monthcard/cardLines'
import { CardState, CardType } from '@/modules/task/new_monthcard/cards'
import { type MonthlyCard, VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import type { RechargeTableData } from '@/staticdata/shop'
import { CHEAPER_CARDS, cheaperRowOf, checkOldFriendsMonthCardState } from '../cardDiscount'
import { ReturnTasks } from '../sides'

/** The month cards for less, and the present for buying both. */
export class PlayerMonthCardDiscountControl extends PartControl<UI_ViewMonthCardPage> {
  protected override draw(): void {
    const tasks = VOTaskControl.getInstance().getTaskListByClientType(ReturnTasks.cards)
    showLines(this.view.m_item_card, [...CHEAPER_CARDS.flatMap(cardLines), ...tasks.map(taskLine)], this)
  }
}

/** Its daily prize holds what the card's gem adds. */
function cardLines(card: MonthlyCard): Line[] {
  const cards = VoNewMonthCardControl.getInstance()
  const products = RechargeControl.getInstance()
  const key = card === CardType.luxury ? 'luxuryCard' : 'monthCard'
  const usual =
    key === 'luxuryCard' ? products.luxuryYueCardRechargeTableData : products.yueCardRechargeTableData
  const row = cheaperRowOf(card)
  if (!row) return []
  const isOnOffer = !checkOldFriendsMonthCardState(card)
  const isHeld = cards.stateOf(card) !== CardState.notHeld
  return [
    giftLine({
      key,
      icon: pictureOf(key),
      title: word(row.name),
      info: isOnOffer ? offerText(card, row) : isHeld ? heldText(card) : '',
      prize: cards.dailyPrizeOf(card),
      formerMoney: usual?.money,
      money: isOnOffer ? row.money : 0,
      button: word('old_friends_card_bought'),
      tap: isOnOffer ? () => void products.buy(row.id) : undefined,
      second: isOnOffer ? undefined : { title: word('old_friends_card_look'), tap: openMonthCards },
    }),
  ]
}

function offerText(card: MonthlyCard, { prize }: RechargeTableData): string {
  const cards = VoNewMonthCardControl.getInstance()
  const gems = cards.gemBonusText(card)
  const offer = word('mall_card_gives', prize[0]?.dropNum, cards.daysOf(card))
  return gems ? `${offer}\n${word('mall_card_gem_bonus', gems)}` : offer
}

function taskLine({ id, state, tableData }: VOTask): Line {
  const isDue = state === TaskState.finished
  const isLocked = !isDue && state !== TaskState.taken
  return giftLine({
    key: 'bothCards',
    icon: pictureOf('bothCards'),
    title: word(tableData.info),
    info: word(tableData.info2),
    prize: tableData.prizeID,
    button: word(state === TaskState.taken ? 'mall_claimed' : 'mall_claim'),
    isDue,
    isLocked,
    tap: isLocked
      ? () => hint(tableData.info2)
      : isDue
        ? () => ServiceTask.getInstance().requestC_Role_TakeTask(id)
        : undefined,
  })
}
