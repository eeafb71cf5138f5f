import { settingOf } from '@/globals/settings'
import { word } from '@/globals/word'
import type { UI_ViewMonthCardPage } from '@/guicode/viewuicode/activity_old_friends'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { pictureOf } from '@/modules/mall/drawings'
import { openMonthCards } from '@/modules/mall/mallWays'
import { giftLine, type Line, showLines } from '@/modules/mall/shelves/lines'
import { PartControl } from '@/modules/panels/PartControl'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { type MonthlyCard, VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { DropTableData } from '@/staticdata/items'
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
  const [prize, days] = [cards.dailyPrizeOf(card), cards.daysOf(card)]
  const daily = prize.find(({ dropID }) => dropID === ItemId.diamond)?.dropNum ?? 0
  const isOnOffer = !checkOldFriendsMonthCardState(card)
  return [
    giftLine({
      key,
      icon: pictureOf(key),
      title: word(row.name),
      info: word('mall_card_gives', row.prize[0]?.dropNum, days) + gemShare(card, daily),
      prize,
      isPrecious: isOnOffer,
      formerMoney: usual?.money,
      button: isOnOffer ? priceText(row.money) : word(cards.stateOf(card) ? 'mall_owned' : 'UI_describe_53'),
      tap: isOnOffer ? () => void products.buy(row.id) : undefined,
      second: isOnOffer ? undefined : { title: word('old_friends_card_look'), tap: openMonthCards },
    }),
  ]
}

/** " (+10%)", or nothing without the gem. */
function gemShare(card: MonthlyCard, daily: number): string {
  const drop = settingOf(
    card === CardType.luxury ? 'privilege_luxury_month_card_prizeid' : 'privilege_month_card_prizeid',
  )
  const shown = DropTableData.getData(Number(drop))?.showDropItemList
  const plain = shown?.find(({ dropID }) => dropID === ItemId.diamond)?.dropNum ?? daily
  return daily > plain ? ` (+${Math.round((100 * (daily - plain)) / plain)}%)` : ''
}

function taskLine({ id, state, tableData }: VOTask): Line {
  const isDue = state === TaskState.finished
  return giftLine({
    key: 'bothCards',
    icon: pictureOf('bothCards'),
    title: word(tableData.info),
    info: word(tableData.info2),
    prize: tableData.prizeID,
    button: word(state === TaskState.taken ? 'mall_claimed' : 'mall_claim'),
    isDue,
    tap: isDue ? () => ServiceTask.getInstance().requestC_Role_TakeTask(id) : undefined,
  })
}
