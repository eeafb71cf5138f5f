import { PanelControl } from '@/common/scene/PanelControl'
import { secondsUntil, serverSeconds } from '@/common/time/serverClock'
import { type Done, tell } from '@/engine/Callback'
import { timer } from '@/engine/Timer'
import { outOf } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ViewAlert } from '@/guicode/viewuicode/basic_component'
import { VOCidTesting } from '@/modules/activity_cid_testing/vos/VOCidTesting'
import { hint } from '@/modules/hint/hint'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { fitToLine } from '@/modules/panels/fitToLine'
import type { ClientSlot } from '@/modules/utils/ClientSlot'
import { game, Lack } from '@/modules/utils/game'
import { holds, ownedOf } from '@/modules/utils/owned'
import { settingText } from '@/modules/utils/setting'
import type { DropItem } from '@/staticdata/cells'
import { ItemTableData } from '@/staticdata/items'
import { ItemUtils } from '@/utils/ItemUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { alertScenes } from '../scenes'
import { obeyHost } from './playTime'

/** Pages of the view's controller `button_show`: which buttons there are. */
export const AlertButtons = { confirm: 1, cancel: 2, both: 3, price: 4, bothBelowCost: 5 } as const

/** Pages of `type_alert`: what stands below the text. */
const Form = { text: 0, checkBox: 1, costs: 2, costAndCheckBox: 3, time: 4, player: 6, skip: 7 } as const

/**
 * Pages of `loader_type`: the confirm button is red, since something is gone for good; or a picture stands over the text.
 */
export const LOSS = 1
export const TITLE_PICTURE = 3

type Handler = Done | null | undefined

export interface FoundPlayer {
  readonly headId: number
  readonly headURL: string
  readonly nickname: string
  readonly code: string
  readonly headFrame: number
}

/** What the box shows and does. Whatever a caller leaves out is not there. */
export interface Question {
  readonly content: string
  readonly btnType: number
  readonly okContent?: string | null
  readonly noContent?: string | null
  readonly showClose?: boolean
  readonly okHandler?: Handler
  readonly noHandler?: Handler
  readonly selected?: boolean
  readonly checkBoxText?: string
  readonly checkBoxHandler?: Handler
  readonly loaderType?: number
  readonly titleUrl?: string
  readonly iconType?: number
  readonly costs?: readonly Readonly<DropItem>[]
  /** Stands on the cost button. */
  readonly price?: Readonly<DropItem>
  readonly costHandler?: Handler
  /** When it closes by itself, in server seconds; below 0 a duration that is only shown. */
  readonly endTime?: number
  readonly timeLabel?: string
  readonly overTimeText?: string
  readonly player?: FoundPlayer | null
  readonly clientType?: ClientSlot
  readonly judgement?: number
}

/** What most forms end with: whether there is a close button, the buttons' labels, and the title. */
type Look = [
  showClose?: boolean,
  okContent?: string | null,
  noContent?: string | null,
  loaderType?: number,
  titleUrl?: string,
]

const lookOf = ([showClose, okContent, noContent, loaderType, titleUrl]: Look) => ({
  showClose,
  okContent,
  noContent,
  loaderType,
  titleUrl,
})

const NOTHING: Question = { content: '', btnType: 0 }

/** The page of the view that fits a question. Buttons of the kind `bothBelowCost` show the costs themselves. */
function formOf({ btnType, clientType, player, endTime, iconType, checkBoxText, costs }: Question): number {
  if (clientType !== undefined) return Form.skip
  if (player !== undefined) return Form.player
  if (endTime !== undefined) return Form.time
  if (iconType !== undefined) return Form.costAndCheckBox
  if (checkBoxText !== undefined) return Form.checkBox
  return costs && btnType !== AlertButtons.bothBelowCost ? Form.costs : Form.text
}

/** Callers write "\n" into words of one line. */
const withBreaks = (text: string): string => text.replaceAll('\\n', ' \n ')

const itemOf = ({ dropType, dropID }: Readonly<DropItem>): ItemTableData | undefined =>
  ItemTableData.getData(game.itemIdOfDrop(dropType, dropID))

const timeLine = (label: string, time: string): string =>
  `[color=#3D3F49]${label}[/color][color=#DE0000]${time}[/color]`

/**
 * The box that asks or tells the player something. There is one: whoever opens it while it is open takes it over.
 * Handlers get whether the checkbox is ticked. Texts may have markup, so names of players in them pass through
 * `escapeMarkup`. Labels that are left out read "confirm" and "cancel".
 */
export class AlertControl extends PanelControl<UI_ViewAlert> {
  static readonly getInstance = single(() => new AlertControl(UI_ViewAlert, alertScenes.alert))
  static readonly COST_TYPE_JINBI = 0
  static readonly COST_TYPE_YINBI = 1

  private asked = NOTHING
  /** The first of the costs that the player can't pay. */
  private lacking: Readonly<DropItem> | undefined

  // --- for features ---

  /** Most features need only `ask`, for a question, or `hint`. */
  show(question: Question): void {
    this.open({ ...question, content: withBreaks(question.content) })
  }

  private open(question: Question): void {
    const isOpen = this.isOnStage
    this.asked = question
    this.scene.showScene()
    // A scene that was open is not told again.
    if (isOpen) this.updateData()
  }

  // --- the same with a list of arguments. Some of them break lines at "\n", others show it ---

  alertOnlyText(
    text: string,
    btnType: number,
    okHandler?: Handler,
    noHandler?: Handler,
    ...look: Look
  ): void {
    this.show({ content: text, btnType, okHandler, noHandler, ...lookOf(look) })
  }

  alertTextAndCheckBox(
    content: string,
    btnType: number,
    okHandler?: Handler,
    noHandler?: Handler,
    selected = false,
    checkBoxText = '',
    showClose = false,
    okContent?: string | null,
    noContent?: string | null,
    checkBoxHandler?: Handler,
    loaderType = 0,
    titleUrl = '',
  ): void {
    const box = { selected, checkBoxText, checkBoxHandler }
    const buttons = { btnType, okHandler, noHandler, showClose, okContent, noContent }
    this.open({ content, ...box, ...buttons, loaderType, titleUrl })
  }

  /** Confirming goes on only if the player owns all of the costs. */
  alertTextAndItemCost(
    content: string,
    btnType: number,
    costs: readonly Readonly<DropItem>[],
    okHandler?: Handler,
    noHandler?: Handler,
    ...look: Look
  ): void {
    this.open({ content, costs, btnType, okHandler, noHandler, ...lookOf(look) })
  }

  alertTextAndItemCostAndCheckBox(
    content: string,
    btnType: number,
    iconType: number,
    _number: string,
    okHandler?: Handler,
    noHandler?: Handler,
    selected = false,
    checkBoxText = '',
    ...look: Look
  ): void {
    const box = { iconType, selected, checkBoxText }
    this.open({ content, ...box, btnType, okHandler, noHandler, ...lookOf(look) })
  }

  /** Closes by itself at a time in server seconds, with a hint if there is a text for it. */
  alertTextAndTimer(
    text: string,
    btnType: number,
    okHandler?: Handler,
    noHandler?: Handler,
    endTime = 0,
    timeLabel = '',
    overTimeText = '',
    loaderType = 0,
    showClose = false,
    okContent?: string | null,
    noContent?: string | null,
    titleUrl = '',
  ): void {
    const time = { endTime, timeLabel, overTimeText }
    const buttons = { btnType, okHandler, noHandler, showClose, okContent, noContent }
    this.show({ content: text, ...time, ...buttons, loaderType, titleUrl })
  }

  alertPlayerBoundShow(
    text: string,
    btnType: number,
    okHandler?: Handler,
    player: FoundPlayer | null = null,
    noHandler?: Handler,
    ...look: Look
  ): void {
    this.show({ content: text, player, btnType, okHandler, noHandler, ...lookOf(look) })
  }

  /**
   * Who ticks the box isn't asked again until `judgement`, in server seconds, which the role's client datum
   * `clientType` keeps: the handler then runs at once.
   */
  alertTextAndCheckBoxClientType(
    content: string,
    checkBoxText: string,
    okHandler: Handler,
    clientType: ClientSlot,
    judgement: number,
    okContent?: string,
  ): void {
    const now = serverSeconds()
    if (now <= game.clientData(clientType)) tell('alert', okHandler)
    else
      this.open({
        content,
        btnType: AlertButtons.both,
        checkBoxText,
        okHandler,
        okContent,
        clientType,
        judgement,
      })
  }

  /** One button, with a price. The handler runs if the player owns it. */
  alertTextAndBtnCost(
    content: string,
    price: Readonly<DropItem>,
    costHandler?: Handler,
    showClose = true,
    loaderType = 0,
  ): void {
    this.open({ content, btnType: AlertButtons.price, price, costHandler, showClose, loaderType })
  }

  alertTextAndCost(
    content: string,
    cost: Readonly<DropItem>,
    okHandler?: Handler,
    noHandler?: Handler,
    okContent?: string,
  ): void {
    this.open({
      content,
      btnType: AlertButtons.bothBelowCost,
      costs: [cost],
      okHandler,
      noHandler,
      okContent,
    })
  }

  /** Closes the box without an answer. */
  hideUI(): void {
    this.take()
  }

  /** An answer would be taken for a role that has left. A mere notice stays: it may say why. */
  endQuestion(): void {
    const { okHandler, noHandler, costHandler } = this.asked
    if (okHandler || noHandler || costHandler) this.hideUI()
  }

  /**
   * A battle has begun over a question that was asked at home, since a friend has come to the player's room. Who waits for a
   * "no" still gets it.
   */
  leaveHome(): void {
    const { btnType, noHandler } = this.asked
    if (btnType !== AlertButtons.confirm && !noHandler) this.endQuestion()
  }

  /**
   * Prices, limits and offers may be others from now on, so a question about them is asked anew. Many name their price only
   * in the text; where nobody waits for a "no", closing does no harm.
   */
  beginDay(): void {
    const { price, costs, btnType, okHandler, noHandler } = this.asked
    const mayNamePrice = btnType === AlertButtons.both && okHandler && !noHandler
    if (!price && !costs && !mayNamePrice) return
    this.hideUI()
    tell('alert', noHandler)
    hint('new_day_begun')
  }

  // --- for the scene ---

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_ensure.onClick(this, this.confirm)
    view.m_btn_cancel.onClick(this, this.cancel)
    view.m_btn_close.onClick(this, this.cancel)
    view.m_btn_cost.onClick(this, this.pay)
    const { m_btn_checkbox, m_txt_checkbox } = view.m_view_alert_checkbox
    m_btn_checkbox.onClick(this, () => tell('alert', this.asked.checkBoxHandler))
    m_txt_checkbox.onClick(this, () => {
      m_btn_checkbox.selected = !m_btn_checkbox.selected
      tell('alert', this.asked.checkBoxHandler)
    })
  }

  override updateOnShow(): void {
    this.updateData()
  }

  override updateOnHide(): void {
    timer.clear(this, this.countDown)
    VOCidTesting.getInstance().m_isFangChenMi = false
  }

  private updateData(): void {
    const { view, asked } = this
    view.m_txt_content.text = asked.content
    view.m_btn_ensure.icon = settingText('btn_yes02')
    view.m_btn_ensure.c_tone.pageIf('loss', asked.loaderType === LOSS)
    view.m_btn_ensure.title = asked.okContent ?? word('common_ensure')
    view.m_btn_cancel.title = asked.noContent ?? word('common_cancel')
    view.m_btn_close.visible = asked.showClose ?? false
    view.c_button_show.selectedIndex = asked.btnType
    view.c_type_alert.selectedIndex = formOf(asked)
    view.c_cost_type.selectedIndex = asked.iconType ?? AlertControl.COST_TYPE_JINBI
    // Without its picture the head would be empty.
    const isBlank = asked.loaderType === TITLE_PICTURE && !asked.titleUrl
    view.c_loader_type.selectedIndex = isBlank ? 0 : (asked.loaderType ?? 0)
    if (asked.loaderType === TITLE_PICTURE) view.m_loader_title.url = asked.titleUrl ?? ''
    view.m_view_alert_checkbox.m_btn_checkbox.selected = asked.selected ?? false
    view.m_view_alert_checkbox.m_txt_checkbox.text = asked.checkBoxText ?? ''
    this.showCosts()
    this.showPrice()
    this.showPlayer()
    this.showTime()
    fitToLine(view, view.m_txt_content)
  }

  /** Shows the first cost that the player can't pay, else the last one. */
  private showCosts(): void {
    const { view } = this
    const { costs = [] } = this.asked
    const lacking = costs.find(cost => !holds(cost))
    this.lacking = lacking
    const shown = lacking ?? costs.at(-1)
    if (!shown) return
    const icon = itemOf(shown)?.icon_small ?? ''
    view.m_loader_cost.url = icon
    view.m_loader_item.url = icon
    view.m_txt_cost.text = shown.dropNum
    view.m_txt_count.text = outOf(ownedOf(shown), shown.dropNum)
  }

  private showPrice(): void {
    const { m_btn_cost: button } = this.view
    const { price } = this.asked
    if (!price) return
    const item = itemOf(price)
    button.icon = item?.icon_small ?? ''
    button.title = price.dropNum
    button.m_txt_num_red.text = price.dropNum
    button.c_show_num.pageIf('lacking', !holds(price))
  }

  private showPlayer(): void {
    const { view } = this
    const { player } = this.asked
    if (!player) return
    view.m_itemHead.m_loader_head.url = ItemUtils.getHeadPicture(player.headId, player.headURL)
    view.m_itemHead.m_loader_frame.url = game.headFrameIcon(player.headFrame, player.headId)
    view.m_txt_name.text = player.nickname
    view.m_txt_strId.text = player.code
  }

  private showTime(): void {
    const { endTime = 0, timeLabel = '' } = this.asked
    timer.clear(this, this.countDown)
    if (endTime < 0) this.view.m_txt_time.text = timeLine(timeLabel, TimeUtils.formaterTwoUnit(-endTime))
    if (endTime <= 0) return
    timer.loop(1000, this, this.countDown)
    this.countDown()
  }

  private countDown(): void {
    const { endTime = 0, timeLabel = '', overTimeText } = this.asked
    const left = secondsUntil(endTime)
    this.view.m_txt_time.text = timeLine(timeLabel, TimeUtils.formater4(left))
    if (left > 0) return
    if (overTimeText) hint(overTimeText)
    this.hideUI()
  }

  // --- answers ---

  /** Closes the box and gives what it asked. Whoever is told of the answer may ask the next thing. */
  private take(): Question {
    const { asked } = this
    const selected = this.isTicked
    this.asked = NOTHING
    this.hideScene()
    return { ...asked, selected }
  }

  private get isTicked(): boolean {
    return this.view?.m_view_alert_checkbox.m_btn_checkbox.selected ?? false
  }

  private confirm(): void {
    obeyHost()
    const { lacking } = this
    const { okHandler, selected, clientType, judgement = 0 } = this.take()
    if (!okHandler) return
    if (lacking) tellLack(lacking, 'chaterrorcode6')
    else if (clientType === undefined) tell('alert', okHandler, selected)
    else {
      if (selected) game.setClientData(clientType, judgement)
      tell('alert', okHandler)
    }
  }

  private cancel(): void {
    const { noHandler, selected } = this.take()
    tell('alert', noHandler, selected)
  }

  private pay(): void {
    const { price, costHandler, selected } = this.take()
    const item = price && itemOf(price)
    if (!item) return
    // The shop's way says nothing of most goods.
    const lack = item.id === ItemId.diamond ? Lack.shop : Lack.hint
    if (game.checkEnoughItem(item.id, price.dropNum, lack)) tell('alert', costHandler, selected)
  }
}
