import { word } from '@/globals/word'
import { UI_ViewBingoMain } from '@/guicode/viewuicode/activity_bingo'
import { openEvent, shownEvent } from '@/modules/activitys/events'
import { type Gear, gearsOf, hasFreeGear } from '@/modules/activitys/gears'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { confirmExchange, showGood } from '@/modules/activitys/kit/goodsShelf'
import { offerMore, tellOfWaiting } from '@/modules/activitys/kit/offerMore'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { waitsInMilestones } from '@/modules/activitys/milestones'
import { hasFinishedTask, waitsInTasks } from '@/modules/activitys/tasks'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { ownedOf } from '@/modules/utils/owned'
import { settingText } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { BingoGameControl } from './BingoGameControl'
import { BingoTaskControl } from './BingoTaskControl'
import { BINGO_STAMP, BINGOS } from './bingos'
import { BingoTotalRewardPreviewControl } from './preview/BingoTotalRewardPreviewControl'
import { bingoScenes } from './scenes'
import { VoBingoLuckDrawControl } from './VoBingoLuckDrawControl'
import type { VoBingoLuckDrawData } from './VoBingoLuckDrawData'

const STAMP = { dropType: DropType.item, dropID: BINGO_STAMP, dropNum: 0 }

/** Either bingo: its card, its goods and its packs. */
export class BingoMainControl extends EventPage<UI_ViewBingoMain> {
  static readonly getInstance = single(() => new BingoMainControl(UI_ViewBingoMain, bingoScenes.main))

  declare private tabs: Tabs<'game' | 'exchange' | 'shop'>

  get serverdata(): VoBingoLuckDrawData | undefined {
    return VoBingoLuckDrawControl.getInstance().recordOf(this.activityID)
  }

  private get parts() {
    return BINGOS[this.activity.clientType]
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const game = new BingoGameControl(view.m_viewGame, this)
    this.tabs = new Tabs(
      this,
      {
        game: {
          button: view.m_btn_game,
          part: game,
          redPoint: () => this.serverdata?.duePrizes.length || hasFinishedTask(this.activityID),
        },
        exchange: { button: view.m_btn_exchange },
        shop: { button: view.m_btn_shop, redPoint: () => hasFreeGear(this.parts.shop) },
      },
      { pages: view.c_type },
    )
  }

  override updateOnHide(): void {
    this.tabs.open('game')
  }

  /** Leads to balls that cost nothing, also in the other bingo; else sells one on the spot, or leads to the shop. */
  offerBalls(price: Drop): void {
    const [offer] = goodsOfType(this.parts.balls)
    const bingo = [this.activity, ...shownBingos()].find(each => whereFree(each, price.dropID))
    if (bingo) this.leadToFree(bingo, price)
    else if (leadToPrize(price.dropID, price.dropNum)) return
    else if (offer && !offer.isSoldOut) confirmExchange(offer)
    else offerMore(price, 'activity_bingo_luck_draw_cost_lack', () => this.tabs.open('shop'), this.packs())
  }

  private leadToFree(bingo: VOActivityInfo, ball: Drop): void {
    const place = whereFree(bingo, ball.dropID)
    tellOfWaiting(ball)
    if (bingo.clientType !== this.activity.clientType) {
      this.hideScene()
      openEvent(bingo.clientType)
    } else if (place === 'shop') this.tabs.open('shop')
    else if (place === 'tasks') BingoTaskControl.getInstance().showScene(bingo)
    else BingoTotalRewardPreviewControl.getInstance().showScene(bingo)
  }

  protected override draw(): void {
    const { view, tabs } = this
    const { clientType } = this.activity
    const goods = goodsOfType(this.parts.goods)
    const price = tabs.current === 'exchange' ? goods[0]?.exchangeData : this.serverdata?.tabledata
    view.c_typeActivityClient.selectedPage = clientType
    view.m_txt_title.text = this.activity.title
    view.m_txt_line.text = word(this.serverdata?.obstacle ?? 'bingo_line')
    showPurse(view.m_loader_use, view.m_txt_use, price?.commonCost[0] ?? STAMP)
    if (tabs.current === 'exchange') this.showExchange(goods)
    if (tabs.current === 'shop') showGears(view.m_list_shop, this.packs())
    standBelow(view.m_host, tabs.current === 'shop' ? view.m_list_shop : view.m_list_goods)
  }

  /** Nobody pays for balls that this event has no more draws for. */
  private packs(): Gear[] {
    const { serverdata: record, activity } = this
    const hasEnough =
      record && ownedOf(record.tabledata.commonCost[0]) >= record.drawsLeft(activity.daysToCome)
    return gearsOf(this.parts.shop).filter(({ isFree }) => isFree || !hasEnough)
  }

  private showExchange(goods: readonly VoActivityExchange[]): void {
    const special = settingText('bingo_viewrender_controller_special_list').split(',')
    this.view.m_list_goods.fill(goods, (row, good, at) => {
      showGood(row, good)
      row.c_special.pageIf('highlighted', Number(special[at]))
      row.m_sellout.setClick(row, () => hint('UI_describe_305'))
    })
  }
}

const shownBingos = (): VOActivityInfo[] =>
  Object.keys(BINGOS).flatMap(type => shownEvent(Number(type)) ?? [])

/** Where balls wait that cost nothing. */
function whereFree({ m_atyID, clientType }: VOActivityInfo, ball: number) {
  const prizes = VoBingoLuckDrawControl.getInstance().recordOf(m_atyID)?.totalPrizes ?? []
  if (waitsInMilestones(prizes, ball)) return 'milestones'
  if (hasFreeGear(BINGOS[clientType].shop)) return 'shop'
  return waitsInTasks(m_atyID, ball) ? 'tasks' : undefined
}

const goodsOfType = (clientType: number): VoActivityExchange[] =>
  goodsOf(shownEvent(clientType)?.m_atyID ?? 0)
