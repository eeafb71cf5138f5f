/*
 * Runs the dialog in which a stake is chosen and sent. openScene sets the position and a first
 * count; after that both buttons and the slider go through choose, which keeps the count in range
 * and asks for a redraw. draw takes the gains from the store, and stake sends the chosen count for
 * the position.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewMatchGuessSupport } from '@/guicode/viewuicode/activity_match_guess'
import { showCost } from '@/modules/activitys/kit/showCost'
import { tellLack } from '@/modules/item_datas/unclaimed'
import { SendActivity } from '@/modules/protocol/activity'
import { ownedOf } from '@/modules/utils/owned'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { showContender, showShare } from './positions'
import { guessScenes } from './scenes'
import { tickets } from './vos/guessItems'
import { VoActivityMatchGuessControl } from './vos/VoActivityMatchGuessControl'
import type { VoMatchGuessPlayer } from './vos/VoMatchGuessPlayer'

const FIRST_STAKE = 10

/** Asks how many tickets to stake, and shows what these would add to what earlier ones bring. */
export class MatchGuessSupportControl extends PanelControl<UI_ViewMatchGuessSupport> {
  static readonly getInstance = single(
    () => new MatchGuessSupportControl(UI_ViewMatchGuessSupport, guessScenes.support),
  )

  /**
   * Declared without a value, so openScene has to set it before a draw or a stake reads it.
   */
  declare private position: VoMatchGuessPlayer
  private count = 1

  openScene(position: VoMatchGuessPlayer): void {
    this.position = position
    this.choose(FIRST_STAKE)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_reduce.onClick(this, () => this.choose(this.count - 1))
    view.m_btn_add.onClick(this, () => this.choose(this.count + 1))
    view.m_sliderSupport.on(EventUI.STATE_CHANGED, this, () => this.choose(view.m_sliderSupport.value))
    view.m_btn_support.onClick(this, this.stake)
  }

  protected override draw(): void {
    const { view, position, count } = this
    // Guessing can close while the dialog stands open, so each draw checks again and hides it
    // then.
    if (!position.isGuessing) return void this.hideScene()
    this.redrawAt(position.closes)
    const store = VoActivityMatchGuessControl.getInstance()
    showContender(view, position)
    showShare(view.m_progress_hot, position)
    view.m_sliderSupport.max = Math.max(1, ownedOf(tickets()))
    view.m_sliderSupport.value = count
    const { guessingNum: staked } = position
    // Only the difference the new tickets make: with 20 staked and a count of 10 it is the payout
    // for 30 less the payout for 20.
    const gainOf = (won: boolean): number =>
      store.payoutOf(position, won, staked + count) - store.payoutOf(position, won, staked)
    view.m_txt_success.text = gainOf(true)
    view.m_txt_lose.text = gainOf(false)
    showCost(view.m_btn_support, tickets(count))
  }

  private choose(count: number): void {
    // The lower bound wins over the tickets owned: 10 asked with 3 owned gives 3, but with none
    // owned gives 1.
    this.count = Math.max(1, Math.min(count, ownedOf(tickets())))
    this.redraw()
  }

  private stake(): void {
    const activityID = VoActivityMatchGuessControl.getInstance().serverdata!.m_activityID
    // The count is at least 1 even for a player without tickets, so what is owned has to be
    // checked again here.
    if (ownedOf(tickets()) < this.count) tellLack(tickets(this.count), 'ErrorCode_MatchGuessing_ShortOfItem')
    else
      SendActivity.__cs__p_actiivty_matchguess({
        activityID,
        guessingNum: this.count,
        posID: this.position.posID,
      })
  }
}
