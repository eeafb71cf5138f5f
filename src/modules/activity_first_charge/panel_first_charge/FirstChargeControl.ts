import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewFirstCharge } from '@/guicode/viewuicode/activity_first_charge'
import { EventType } from '@/modules/activitys/EventType'
import { eventNews, hasRedPoint, markSeen, shownEvent } from '@/modules/activitys/events'
import { gearsOf } from '@/modules/activitys/gears'
import { showDayGifts } from '@/modules/activitys/kit/dayGifts'
import { showGear } from '@/modules/activitys/kit/gearShelf'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { hint } from '@/modules/hint/hint'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { priceOf } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { firstChargeScenes } from '../scenes'
import { VoFirstChargeControl } from '../vos/VoFirstChargeControl'

const OFFERS = {
  charge: { clientType: EventType.firstCharge, title: 'event_11', figure: 'first_charge_plosion_person' },
  boxes: { clientType: EventType.newPlayerBox, title: 'event_51001', figure: 'first_charge_demon_eyes' },
  second: { clientType: EventType.secondCharge, title: 'event_12', figure: 'first_charge_demon_eyes' },
} as const

type Offer = keyof typeof OFFERS

const offers = Object.entries(OFFERS) as [Offer, (typeof OFFERS)[Offer]][]

/** The first purchases, each on its tab while it lasts. It closes with the last of them. */
export class FirstChargeControl extends PanelControl<UI_ViewFirstCharge> {
  static readonly getInstance = single(
    () => new FirstChargeControl(UI_ViewFirstCharge, firstChargeScenes.main),
  )

  private readonly store = VoFirstChargeControl.getInstance()
  private m_selectType: Offer = 'charge'
  declare private tabs: Tabs<Offer>

  showScene({ clientType }: VOActivityInfo): void {
    this.m_selectType = offers.find(([, offer]) => offer.clientType === clientType)![0]
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const tab = ({ clientType, title }: (typeof OFFERS)[Offer]) => ({
      title,
      wanted: () => shownEvent(clientType),
      redPoint: () => hasRedPoint(clientType),
    })
    this.tabs = new Tabs(
      this,
      { charge: tab(OFFERS.charge), boxes: tab(OFFERS.boxes), second: tab(OFFERS.second) },
      { list: this.view.m_list_tab, fillsWidth: true, pages: this.view.c_tab },
    )
  }

  override updateOnShow(): void {
    this.tabs.open(this.m_selectType)
    this.watch(eventNews, 'EVENT_NEWS')
  }

  protected override draw(): void {
    const { view } = this
    const { clientType, title, figure } = OFFERS[this.tabs.current]
    const activity = shownEvent(clientType)
    if (!activity) return void this.hideScene()
    markSeen(clientType)
    view.c_both.pageIf('more offers', offers.filter(([, offer]) => shownEvent(offer.clientType)).length > 1)
    view.m_txt_title.text = word(title)
    ;(view.m_item_bone as ItemBoneBase).update(setting(figure))
    if (clientType === EventType.newPlayerBox) this.drawBoxes(activity)
    else this.drawCharge(activity)
  }

  private drawCharge({ m_atyID: id, m_activityTableData: { param2: rechargeID } }: VOActivityInfo): void {
    const { view, store } = this
    const isCharged = store.recordOf(id)?.isOpen
    const take = () => store.requestRewardPrizeData(id)
    const refuse = isCharged ? undefined : () => hint('first_purchase_needed')
    view.c_charged.pageIf('yes', isCharged)
    view.m_btn_charge.title = priceOf(rechargeID)
    view.m_btn_charge.setClick(this, () => RechargeControl.getInstance().buy(rechargeID))
    showDayGifts(
      view.m_list_day,
      store.daysOf(id).map(gift => ({ ...gift, take, refuse })),
    )
  }

  private drawBoxes({ endTime }: VOActivityInfo): void {
    // Of all these offers only the boxes end by themselves.
    this.countdown(this.view.m_txt_time, endTime)
    this.view.m_list_gear.fill(gearsOf(EventType.newPlayerBox), (row, box) => {
      showGear(row, box)
      row.m_txt_num.text = `${word('recharge_buy_times')} ${box.maxNum - box.leftNum}/${box.maxNum}`
    })
    standBelow(this.view.m_host, this.view.m_list_gear)
  }
}
