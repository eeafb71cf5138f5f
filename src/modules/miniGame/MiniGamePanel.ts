import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemMiniGameHead } from '@/guicode/viewuicode/miniGame_main'
import { askSurely } from '@/modules/home/askSurely'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import type { Component } from '@/uikit/Component'
import { MiniGameEndControl } from './panel_end/MiniGameEndControl'
import { MiniGameLevelControl } from './panel_level/MiniGameLevelControl'
import { MiniGameSound } from './sounds'
import { type Level, VoMiniGameControl } from './vos/VoMiniGameControl'

/** What the screens of all four games do alike: begin a level, claim its reward once, and lead on from its end. */
export abstract class MiniGamePanel<
  View extends Component & { m_item_head: UI_ItemMiniGameHead },
> extends PanelControl<View> {
  protected m_levelData!: Level
  private readonly store = VoMiniGameControl.getInstance()

  startGame(level: Level): void {
    this.m_levelData = level
    if (this.isOnStage) this.restartGame()
    else this.scene.showScene()
  }

  /** Lays the level out as it begins. */
  protected abstract setUp(): void

  /** Ends whatever still moves. */
  protected endGame(): void {
    timer.clearAll(this)
  }

  override initOnceWhenOnShow(): void {
    const { m_btn_close, m_btn_restart } = this.view.m_item_head
    m_btn_close.onClick(this, this.leave)
    m_btn_restart.onClick(this, this.startAnew)
  }

  /** By the close button. */
  protected leave(): void {
    this.hideScene()
  }

  /** By the restart button. */
  protected startAnew(): void {
    this.restartGame()
  }

  override updateOnShow(): void {
    this.hear(this.store, 'REWARD', (rewards: readonly Drop[]) => this.showEnd(true, rewards))
    this.restartGame()
  }

  override updateOnHide(): void {
    this.endGame()
  }

  protected restartGame(): void {
    const { m_levelData: level } = this
    const head = this.view.m_item_head
    this.endGame()
    head.m_txt_title.text = word('miniGame_level_lv', level.gameLeve)
    head.c_reward.pageIf('taken', this.store.isReceived(level))
    showItem(head.m_item_reward, level.reward[0])
    this.setUp()
  }

  /** The last move is shown for so long. Meanwhile no tap can throw a win away. */
  protected gameOver(isWon: boolean, afterMs: number): void {
    const { m_levelData: level } = this
    const claim = (): void => {
      if (!this.store.isReceived(level))
        SendRole.__cs__p_role_recieveminigamereward({ gameID: level.gameID, gameLevel: level.gameLeve })
    }
    const isPaid = isWon && !this.store.isReceived(level)
    this.scene.layerMask = isPaid
    this.after(afterMs, () => {
      this.scene.layerMask = false
      if (isPaid) askSurely(claim)
      else this.showEnd(isWon, [])
    })
  }

  /** Does something after a while, unless the level has ended or begun anew by then. */
  protected after(ms: number, work: () => void): void {
    timer.once(ms, this, work)
  }

  protected sound(name: keyof typeof MiniGameSound): void {
    SoundControl.getInstance().playSoundById(MiniGameSound[name])
  }

  /** From the end of a level to the next one. */
  protected goOn(level: Level): void {
    this.startGame(level)
  }

  private showEnd(isWon: boolean, rewards: readonly Drop[]): void {
    const { gameID } = this.m_levelData
    const next = this.store.getNextLevelData(gameID)
    // After a defeat the next level is this one.
    const hasNext = next && next !== this.m_levelData && this.store.isUnlocked(next)
    MiniGameEndControl.getInstance().showScene({
      isWon,
      rewards,
      restart: () => this.restartGame(),
      next: hasNext ? () => this.goOn(next) : undefined,
      nextLevel: next?.gameLeve,
      back: () => {
        this.hideScene()
        if (next) MiniGameLevelControl.getInstance().openScene(gameID)
      },
    })
  }
}
