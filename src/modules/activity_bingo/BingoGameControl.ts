import { word } from '@/globals/word'
import type { UI_ViewBingoGame } from '@/guicode/viewuicode/activity_bingo'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { showCost } from '@/modules/activitys/kit/showCost'
import { hasFinishedTask } from '@/modules/activitys/tasks'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { PartControl } from '@/modules/panels/PartControl'
import { activity as messages, SendActivity } from '@/modules/protocol/activity'
import { holds } from '@/modules/utils/owned'
import { BingoCard, showTotalPrize } from './BingoCard'
import type { BingoMainControl } from './BingoMainControl'
import { BingoTaskControl } from './BingoTaskControl'
import { BingoTotalRewardPreviewControl } from './preview/BingoTotalRewardPreviewControl'
import type { VoBingoLuckDrawData } from './VoBingoLuckDrawData'

/** The tab with the card. */
export class BingoGameControl extends PartControl<UI_ViewBingoGame> {
  private readonly card: BingoCard

  constructor(
    view: UI_ViewBingoGame,
    private readonly page: BingoMainControl,
  ) {
    super(view)
    this.card = new BingoCard(view.m_card, positionID =>
      SendActivity.__cs__p_activity_bingoluckdraw_receivebingoprize({
        activityID: page.activityID,
        positionID,
      }),
    )
  }

  override initOnceWhenOnShow(): void {
    const { view, page } = this
    view.m_btn_draw.m_txt_name.text = word('bingo_draw')
    view.m_btn_draw.onClick(this, this.drawCell)
    view.m_btn_refresh.onClick(this, this.askForNewCard)
    view.m_btn_get.onClick(this, () => BingoTaskControl.getInstance().showScene(page.activity))
    view.m_btn_total_reward.onClick(this, () =>
      BingoTotalRewardPreviewControl.getInstance().showScene(page.activity),
    )
    view.m_item_skip.onClick(this, () =>
      SendActivity.__cs__p_activity_bingoluckdraw_setskipanimation({
        activityID: page.activityID,
        skipAnimation: view.m_item_skip.selected,
      }),
    )
    this.redPoint(view.m_btn_get, () => hasFinishedTask(page.activityID))
  }

  override updateOnHide(): void {
    this.card.stop()
  }

  protected override draw(): void {
    const { view } = this
    const record = this.page.serverdata
    if (!record) return
    this.card.show(record)
    view.m_item_skip.selected = record.data.skipAnimation
    view.c_refresh.pageIf('offered', record.canRefresh && this.hasDrawsToCome(record))
    showCost(view.m_btn_draw, record.tabledata.commonCost[0])
    view.m_btn_draw.grayed = !!record.obstacle
    this.showNextPrize(record)
  }

  private showNextPrize(record: VoBingoLuckDrawData): void {
    const { m_prgress_times: bar, m_item_reward: cell } = this.view
    const { nextTotalPrize: next, data } = record
    if (!next) return
    bar.max = next.need
    bar.value = data.totalLuckDrawNum
    bar.title = record.isInReach(next.need, this.page.activity.daysToCome)
      ? `${data.totalLuckDrawNum}/${next.need}`
      : word('final_prize_missed')
    showTotalPrize(cell, this.page.activityID, next)
  }

  private drawCell(): void {
    const { page, card } = this
    const record = page.serverdata
    if (!record) return
    const [price] = record.tabledata.commonCost
    if (record.obstacle) return void hint(record.obstacle)
    if (!holds(price)) return void page.offerBalls(price)
    DrawCourse.getInstance().start(page, {
      message: messages.Activity_BingoLuckDraw_LuckDrawCommonPrize,
      request: { activityID: page.activityID },
      play: ({ positionID, prizes }, done) => {
        card.keep()
        if (record.data.skipAnimation) card.uncover(positionID, prizes[0], done)
        else card.playDrawRewardAnim(positionID, prizes[0], done)
      },
      stop: () => card.stop(),
      seen: () => this.catchUp(card.checkBingoCondition),
    })
  }

  /** Without any, a new card would stay covered. */
  private hasDrawsToCome(record: VoBingoLuckDrawData): boolean {
    return record.drawsLeft(this.page.activity.daysToCome) > 0
  }

  /**
   * It lights up with the third line, and players take that for advice. But the last few cells complete most of a card's
   * lines.
   */
  private askForNewCard(): void {
    const record = this.page.serverdata
    if (!record) return
    if (!this.hasDrawsToCome(record)) return void hint(record.obstacle!)
    if (!record.canRefresh) return void hint('bingo_needs_lines', record.tabledata.limitBingoPrizeNum)
    const [lines, cells] = [record.lines, record.grid].map(
      all => all.filter(({ state }) => state === 'not reached').length,
    )
    if (!lines) return void this.refresh()
    ask(word('bingo_ask_new_card', lines, cells), 'newCard', () => this.refresh())
  }

  private refresh(): void {
    const { page, card } = this
    if (!page.isOnStage) return
    DrawCourse.getInstance().start(page, {
      message: messages.Activity_BingoLuckDraw_RefreshLuckDraw,
      request: { activityID: page.activityID },
      play(_, done) {
        card.keep()
        done()
      },
      seen: () => this.catchUp(card.playRefreshAllReward),
    })
  }

  /** When the rewards have been seen, the card shows what else has changed. Meanwhile the page takes no taps. */
  private catchUp(show: BingoCard['checkBingoCondition']): void {
    const { page, card } = this
    // A draw that has slipped in before the pop-up has the card now, and catches up after its own rewards.
    if (!this.isOnStage || !page.serverdata || DrawCourse.getInstance().isBusy) return
    page.scene.layerMask = true
    show.call(card, page.serverdata, () => {
      page.scene.layerMask = false
      card.stop()
      this.redraw()
    })
  }
}
