import { outOf } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemGrandPrize, UI_ItemRewardData } from '@/guicode/viewuicode/activity_lucky_star'
import type { UI_ViewTrainMain } from '@/guicode/viewuicode/activity_train'
import type { UI_ButtonDrawCost } from '@/guicode/viewuicode/game_activity'
import type { Gear } from '@/modules/activitys/gears'
import { Cues } from '@/modules/activitys/kit/Cues'
import { type CoinShop, canPayDraw, DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { luckystar, SendLuckyStar } from '@/modules/protocol/luckystar'
import { holds, ownedOf } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'
import type { LoaderBase } from '@/uikit/LoaderBase'
import type { TextField } from '@/uikit/TextField'
import type { UIObject } from '@/uikit/UIObject'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ActivityLuckyStarRewardControl } from './panel_lucky_star_hall/ActivityLuckyStarRewardControl'
import { LuckySatrRechargeControl } from './panel_lucky_star_recharge/LuckySatrRechargeControl'
import { VoLuckyStarControl } from './vos/VoLuckyStarControl'
import type { VoLuckyStarData, VoLuckyStarPrizeItem } from './vos/VoLuckyStarData'

/** The cells of all boards have the same members, and differ only in their backs. */
export type Cell = UI_ItemRewardData

export type GrandPrize = Drop & { readonly state: 'hidden' | 'found' | 'on a later floor' }

export interface BoardView extends Component {
  readonly m_item_list: UIList<Cell>
  readonly m_list_grand: UIList<UI_ItemGrandPrize>
  readonly m_txt_floor: { text: string }
  readonly m_loader_coin: LoaderBase
  readonly m_txt_coin_num: TextField
  readonly c_is_enough: UI_ViewTrainMain['c_is_enough']
  readonly m_btn_loader_add: Component
  readonly m_btn_detail: UIObject
  readonly m_btn_oneKey: UI_ButtonDrawCost
}

/** How long the last prize of a draw is looked at before the rewards come. */
const Pause = { usual: 600, grand: 1200 }

/** A page with the floor of a board whose prizes are hidden: lucky star, train and blind boxes. */
export abstract class FloorBoard<View extends BoardView> extends EventPage<View> {
  protected readonly store = VoLuckyStarControl.getInstance()
  protected readonly cues = new Cues()
  protected readonly shop: CoinShop = {
    open: () => this.openShop(),
    packs: () => this.gears(),
  }
  /** False: the player sees the prizes of a new floor first, and starts it by hand. */
  protected readonly startsByItself: boolean = true

  /** The packs that sell its coins. */
  protected abstract gears(): readonly Gear[]
  /** What is asked before all positions are opened at once. Without a question they just open. */
  protected oneKeyQuestion?(floor: VoLuckyStarData): { text: string; notToday: string }
  protected abstract announce(floor: VoLuckyStarData): void

  /** The activity whose floors it shows. */
  protected get board(): VOActivityInfo {
    return this.activity
  }

  override get activityID(): number {
    return this.board.m_atyID
  }

  protected get floor(): VoLuckyStarData | undefined {
    return this.store.floorOf(this.activityID)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_oneKey.m_txt_name.text = word('draw_open_all')
    view.m_btn_oneKey.onClick(this, this.askToOpenAll)
    view.m_btn_loader_add.onClick(this, this.openShop)
    view.m_btn_detail.onClick(this, () => ActivityLuckyStarRewardControl.getInstance().showScene(this.board))
  }

  protected override draw(): void {
    const { view, floor } = this
    if (!floor?.m_LuckPosTableData) return
    const [price] = floor.getCost()
    const isWaiting = this.startsByItself && !floor.isStarted
    if (isWaiting)
      SendLuckyStar.__cs__p_activity_layerposluckdrawstatetoexecute({ activityID: this.activityID })
    view.m_txt_floor.text = word('txt_lucky_star_reward_floorNum', floor.m_floorNum)
    view.m_list_grand.fill(this.grandPrizes(floor), (cell, { state, ...prize }) => {
      showItem(cell, prize)
      cell.c_state.page = state
    })
    showPurse(view.m_loader_coin, view.m_txt_coin_num, price)
    view.m_txt_coin_num.text = outOf(ownedOf(price), price.dropNum)
    view.c_is_enough.pageIf('lacking', !holds(price))
    showCost(view.m_btn_oneKey, floor.getCost(floor.getNoOpenPos().length)[0])
    view.m_item_list.fill(floor.m_rewardItem, (cell, position) => {
      const { m_point } = position
      cell.name = `cell_${m_point}`
      showPosition(cell, isWaiting ? { m_point } : position)
      cell.m_back.setClick(this, () => this.open([m_point]))
    })
  }

  /** What the strip above the board shows: the grand prizes of the floor, and how many of each are left. */
  protected grandPrizes(floor: VoLuckyStarData): GrandPrize[] {
    return (floor.m_LuckPosTableData?.obtainDropItem ?? []).map(prize => {
      const left = floor.getLastGrandPrizeNum(prize)
      return left ? { ...prize, dropNum: left, state: 'hidden' } : { ...prize, state: 'found' }
    })
  }

  protected cellAt(point: number): Cell | undefined {
    return this.view.m_item_list.getChildAt(point - 1) as Cell | undefined
  }

  protected openShop(): void {
    LuckySatrRechargeControl.getInstance().openLuckyStarRechargeToPup(this.activity, () => this.gears())
  }

  /** What happens to a position before it turns. Gives how long that takes. */
  protected approach(_cell: Cell): number {
    return 0
  }

  /** The player has seen the rewards of a draw on this floor. */
  protected afterDraw(before: VoLuckyStarData): void {
    const { floor } = this
    if (this.isOnStage && floor && floor.m_floorNum > before.m_floorNum) this.announce(floor)
  }

  private askToOpenAll(): void {
    const { floor, activityID } = this
    if (!floor?.isStarted) return
    const points = floor.getNoOpenPos()
    const question = this.store.isSilenced(floor) ? undefined : this.oneKeyQuestion?.(floor)
    if (!question) return void this.open(points)
    if (!canPayDraw(floor.getCost(points.length), this.shop)) return
    const agree = (dayLuckDrawRemind: boolean): void => {
      if (!this.board.m_bBegin) return void hint('refusal_closed')
      if (dayLuckDrawRemind)
        SendLuckyStar.__cs__p_activity_layerposluckdrawsetdayremind({ activityID, dayLuckDrawRemind })
      this.open(points)
    }
    const { text, notToday } = question
    ask(text, 'open', agree, { checkBoxText: notToday })
  }

  private open(positions: number[]): void {
    const { floor, store } = this
    if (!floor?.isStarted || !this.isOnStage) return
    const isSent = DrawCourse.getInstance().start(this, {
      message: luckystar.Activity_LayerPosLuckDrawLuckDraw,
      request: { activityID: this.activityID, positions },
      cost: floor.getCost(positions.length),
      shop: this.shop,
      play: (reply, done) => this.reveal(store.foundBy(reply), done),
      stop: () => this.stopShow(),
      seen: () => this.afterDraw(floor),
    })
    if (isSent) store.drawOn(floor)
  }

  private reveal(found: readonly VoLuckyStarPrizeItem[], done: () => void): void {
    const step = setting('lucky_star_playAnim_delay_time')
    const pause = found.some(({ m_isGrandPrize }) => m_isGrandPrize) ? Pause.grand : Pause.usual
    let left = found.length
    const turn = (position: VoLuckyStarPrizeItem, cell?: Cell): void => {
      if (cell) flip(cell, position)
      if (!--left) this.cues.at(pause, done)
    }
    found.forEach((position, at) => {
      const cell = this.cellAt(position.m_point)
      this.cues.at(at * step, () => this.cues.at(cell ? this.approach(cell) : 0, () => turn(position, cell)))
    })
  }

  protected stopShow(): void {
    this.cues.stop()
    for (let point = 1; this.cellAt(point); point++) {
      const { t_flip, t_move } = this.cellAt(point)!
      t_flip.stop()
      t_move.stop()
    }
  }
}

function showPosition(cell: Cell, { m_itemBase, m_isGrandPrize }: VoLuckyStarPrizeItem): void {
  cell.c_item_state.pageIf('face up', m_itemBase)
  cell.c_is_great_prize.pageIf('grand', m_isGrandPrize)
  if (m_itemBase) showItem(cell, m_itemBase)
}

/** Turns a cell over; on its edge it changes its face. */
export function flip(cell: Cell, position: VoLuckyStarPrizeItem): void {
  cell.t_flip.hook('center', () => {
    showPosition(cell, position)
    if (position.m_isGrandPrize) cell.t_burst.play()
    if (position.m_itemBase) playDrawSound(position.m_isGrandPrize ? 'grand' : 'win')
  })
  cell.t_flip.play()
}
