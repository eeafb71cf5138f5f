import { word } from '@/globals/word'
import { UI_ViewActivityMakeMoney } from '@/guicode/viewuicode/activty_make_money'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { type Pack, showPack, stockText } from '@/modules/activitys/kit/packRow'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { canPay } from '@/modules/mall/purchases'
import { standBelow } from '@/modules/panels/standBelow'
import { SendActivity } from '@/modules/protocol/activity'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import type { ActivityCoinRechargeTableData } from '@/staticdata/activityRecharges'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { PositionType } from './PositionType'
import { makeMoneyScenes } from './scenes'
import {
  CHAINS,
  VoActivityMakeMoneyControl,
  type VoMakeMoneyPosition,
} from './vos/VoActivityMakeMoneyControl'

/** Packs that open one after the other, or a few picked ones. */
export class ActivityMakeMoneyControl extends EventPage<UI_ViewActivityMakeMoney> {
  static readonly getInstance = single(
    () => new ActivityMakeMoneyControl(UI_ViewActivityMakeMoney, makeMoneyScenes.main),
  )

  /** The pack that led the trail at the last drawing. */
  private leader = 0

  override updateOnShow(): void {
    this.leader = 0
  }

  protected override draw(): void {
    const { view } = this
    const { clientType } = this.activity
    const { layout } = CHAINS[clientType as keyof typeof CHAINS]
    const positions = VoActivityMakeMoneyControl.getInstance().getServerData(this.activityID)
    // On the trail, what is taken goes to the end and the others move up.
    if (layout === 'trail') positions.sort((a, b) => Number(a.isSaleOut) - Number(b.isSaleOut))
    view.c_chain.selectedPage = clientType
    view.m_txt_title.text = this.activity.title
    view.m_txt_info.text = positions.some(({ isSaleOut }) => !isSaleOut) ? word(`pack_chain_${layout}`) : ''
    view.m_list_gift.fill(positions.map(packOf), showPack)
    standBelow(view.m_host, view.m_list_gift)
    const leader = positions.at(0)?.cfgData.positionID ?? 0
    if (this.leader && leader !== this.leader) view.t_move.play()
    this.leader = leader
  }
}

function packOf(position: VoMakeMoneyPosition): Pack {
  const { cfgData: row, coinFinishNum } = position
  const product = row.type === PositionType.money ? RechargeTableData.getData(row.positionID) : undefined
  const lock = position.islock ? word('activity_recharge_coin_unlock_desc') : undefined
  return {
    id: row.positionID,
    title: word(row.title),
    // Of a locked one, the player first wants to know how many have to be bought before the next one opens.
    note: stockText(row.canBuyNum - coinFinishNum, row.canBuyNum) || lock,
    state: stateOf(position),
    lock,
    prize: row.prize.length ? row.prize : (product?.prize ?? []),
    product,
    cost: row.cost.at(0),
    take() {
      if (product) RechargeControl.getInstance().requestRecharge(product)
      else if (row.type === PositionType.video) watchAd(VideoPlace.moneyBoard, () => takeForItems(row))
      else takeForItems(row)
    },
  }
}

function stateOf({ cfgData: { type, nowPrice }, isSaleOut }: VoMakeMoneyPosition): Pack['state'] {
  if (isSaleOut) return 'gone'
  if (type === PositionType.money) return 'for money'
  if (type === PositionType.video) return 'for a video'
  return nowPrice > 0 ? 'for items' : 'free'
}

function takeForItems({
  activityID,
  positionID,
  nowPrice,
  cost,
  title,
}: ActivityCoinRechargeTableData): void {
  const send = (): void => SendActivity.__cs__p_activity_coinrecharge_receiveprize({ activityID, positionID })
  if (nowPrice <= 0) send()
  else if (canPay(cost))
    AlertControl.getInstance().alertTextAndBtnCost(
      word('recharge_coint_text_confirm', word(title)),
      cost[0],
      send,
    )
}
