import { timer } from '@/engine/Timer'
import { type UI_ItemSupperzzleHero, UI_ViewSupperzzleMain } from '@/guicode/viewuicode/miniGame_main'
import { setting } from '@/modules/utils/setting'
import { MiniGameSupperzzle } from '@/staticdata/minigames'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { MiniGamePanel } from '../MiniGamePanel'
import { miniGameScenes } from '../scenes'
import type { Level } from '../vos/VoMiniGameControl'
import { type Card, Pairs } from './Pairs'

const COLUMNS = 4
const SIZE = { width: 136, height: 156 }
/** Few cards are larger, and lie in three columns. */
const FEW = COLUMNS * 2
const LARGE = { width: 177, height: 197 }
const FEW_STEPS = 3
const END_MS = 900

/** Card pairs. Whoever taps on while two unlike cards lie open needn't wait for them. */
export class SupperzzleMainControl extends MiniGamePanel<UI_ViewSupperzzleMain> {
  static readonly getInstance = single(
    () => new SupperzzleMainControl(UI_ViewSupperzzleMain, miniGameScenes.pairs),
  )

  private pairs!: Pairs
  private readonly items = new Map<Card, UI_ItemSupperzzleHero>()

  override startGame(level: Level): void {
    if (MiniGameSupperzzle.getData(level.gameLeve)) super.startGame(level)
    else LogUtils.error(`The card pairs have no level ${level.gameLeve}.`)
  }

  protected setUp(): void {
    const { view } = this
    this.pairs = new Pairs(MiniGameSupperzzle.getData(this.m_levelData.gameLeve)!)
    this.items.clear()
    view.c_item_size.selectedIndex = Math.ceil(this.pairs.cards.length / COLUMNS) - 1
    view.m_txt_guide.visible = this.m_levelData.gameLeve === 1
    const { width, height } = this.pairs.cards.length > FEW ? SIZE : LARGE
    view.m_item_list.fill(this.pairs.cards, (item, card) => {
      this.items.set(card, item)
      item.setSize(width, height)
      item.m_loader_face.url = card.m_heroUrl
      item.c_state.page = 'face down'
      item.setClick(this, () => this.turn(card))
    })
    this.showCards()
  }

  private turn(card: Card): void {
    const { pairs } = this
    if (!pairs.turn(card)) return
    const delay = setting('miniGame_Supperzzle_delay_time')
    timer.clear(this, this.turnBack)
    if (pairs.open.length > 1) timer.once(delay, this, this.turnBack)
    this.sound(card.m_showState === 'paired' ? 'match' : 'lift')
    this.showCards()
    if (pairs.isWon || !pairs.stepsLeft) this.gameOver(pairs.isWon, END_MS)
  }

  private turnBack(): void {
    this.pairs.turnBack()
    this.showCards()
  }

  private showCards(): void {
    const { view, pairs } = this
    view.m_txt_step.text = pairs.stepsLeft
    view.c_pedom_state.pageIf('few', pairs.stepsLeft <= FEW_STEPS)
    for (const [{ m_showState }, item] of this.items) {
      if (item.c_state.page === m_showState) continue
      item.c_state.page = m_showState
      item[m_showState === 'paired' ? 't_animontion' : 't_flip'].play()
    }
  }
}
