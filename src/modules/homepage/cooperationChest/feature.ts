/*
 * Puts a chest on the home page that is opened with cards, once or ten times, through an exchange
 * of the mall. `plugIn` registers it as a counter; updates of the page and cards that land both
 * lead to `updateCooperationBoxData`, and taps lead to `open`. The price is read from `exchange()`
 * at each use and not kept, so count, bar and purchase go by the same one.
 */
import { UI_ItemHomeChest } from '@/guicode/viewuicode/game_homepage'
import { counters } from '@/modules/gameItems/flyItem/counters'
import { WaitingBoxes } from '@/modules/gameItems/vos/WaitingBoxes'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { buyExchange } from '@/modules/mall/purchases'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { HomeTopBarControl } from '../HomeTopBarControl'
import { HomePageControl } from '../panel_homepage/HomePageControl'

// The chest on the home page that co-op cards open.

const TEN = 10

/**
 * Undefined if the group is empty. `wanted` checks for that; the other functions read the price
 * straight away and need the exchange to be there.
 */
function exchange() {
  const group = setting('cooperation_box_exchange_group')
  return VOExchangeControl.getInstance().getExchangeGroupDataArray(group)[0]?.exchangeData
}

const cardsHeld = (): number =>
  VOItemControl.getInstance().getCountByStaticId(exchange().commonCost[0].dropID)

export function plugIn(): void {
  HomePageControl.getInstance().addPart('counters', {
    view: UI_ItemHomeChest,
    order: 6,
    wanted: () => !!exchange(),
    init(view) {
      const counter = { target: view.m_img_card, landed: () => updateCooperationBoxData(view) }
      // Asked for an item, it answers with the counter only for the card that the exchange costs
      // at that moment.
      counters.push(({ id, isVirtualItem }) =>
        !isVirtualItem && id === exchange().commonCost[0].dropID ? counter : undefined,
      )
      view.m_btn_open.onClick(view, () => open(1))
      view.m_btn_open_ten.onClick(view, () => open(TEN))
    },
    update(view) {
      // While refreshes are delayed the old numbers stay, unless `m_txt_need` is still empty and
      // nothing has been drawn yet.
      if (!MeControl.getInstance().DelayRefreshData || !view.m_txt_need.text) updateCooperationBoxData(view)
    },
    hasPrize: () => cardsHeld() >= exchange().commonCost[0].dropNum,
  })
}

function updateCooperationBoxData(view: UI_ItemHomeChest): void {
  const { commonCost, exchangeItem } = exchange()
  const [have, need] = [cardsHeld(), commonCost[0].dropNum]
  // The text itself remembers the last number shown. When it is empty, the count starts at `have`
  // and so doesn't run up from 0.
  const before = Number(view.m_txt_num.text || have)
  const counting = HomeTopBarControl.getInstance()
  counting.addNumAnim(view.m_txt_num, before, have)
  view.m_txt_need.text = `/${need}`
  view.m_progress.max = need
  // Both ends stop at `need`: going from 3 to 14 cards with a need of 10, the text counts to 14
  // but the bar from 3 to 10.
  counting.addProgressValue(view.m_progress, Math.min(before, need), Math.min(have, need))
  view.m_progress.title = ''
  view.m_item_reward.url = ItemTableData.getData(exchangeItem[0].dropID)?.icon ?? ''
  // Page 0, 1 or 2 for no opening, one, or ten. With a need of 10, 9 cards give 0, 10 give 1 and
  // 100 give 2.
  view.c_collect.selectedIndex = Number(have >= need) + Number(have >= TEN * need)
}

function open(count: number): void {
  const { id, commonCost } = exchange()
  // A copy, because `commonCost[0]` belongs to the exchange and its price must stay that of one
  // opening.
  const cost = { ...commonCost[0], dropNum: commonCost[0].dropNum * count }
  // The purchase is made whatever the count, but `showSpecial` gets set only for more than one. A
  // single opening puts it back to false.
  if (cardsHeld() < cost.dropNum)
    tellLack(cost, count > 1 ? 'homePage_card_notEnough1' : 'homePage_card_notEnough')
  else WaitingBoxes.getInstance().role.showSpecial = buyExchange(id, count) && count > 1
}
