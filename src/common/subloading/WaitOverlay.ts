import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { TALLEST } from '@/engine/stageSize'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SignOfWaiting } from './SignOfWaiting'

const DIM_MS = 1000
const DARKENS_MS = 200
/** The screens of these states show that they wait, and need no cover. */
const UNCOVERED: readonly number[] = [
  GameState.developerLogin,
  GameState.loading,
  GameState.createRole,
  GameState.serverChoice,
]

function cover(name: string, opacity: number): Sprite {
  const box = new Sprite().size(TALLEST, TALLEST)
  box.name = name
  box.graphics.rect(0, 0, TALLEST, TALLEST, { color: '#000000', opacity })
  return Object.assign(box, { centerX: 0, centerY: 0 })
}

/** Takes all taps while the player waits for a reply, and shows it when that takes long. It never stays for good. */
export abstract class WaitOverlay {
  /** Off: nothing covers the screen. */
  m_protocol_wait = true

  private parts: Record<'blocker' | 'mask', Sprite> | undefined
  private readonly sign = new SignOfWaiting()

  constructor() {
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, this.hide)
  }

  /** Covers the screen, also when it is covered: then the time begins anew. */
  show(): void {
    if (!this.m_protocol_wait || UNCOVERED.includes(GameStateControl.getInstance().getTypeStateCurrent()))
      return
    this.parts ??= {
      blocker: cover('wait_blocker', 0),
      mask: cover('wait_mask', 0.5),
    }
    stage.addChild(this.parts.blocker)
    this.sign.begin()
    timer.once(DIM_MS, this, this.dim)
    timer.once(this.patience, this, this.giveUp)
  }

  hide(): void {
    timer.clearAll(this)
    stage.pointer.waitEnded()
    this.sign.end()
    for (const part of Object.values(this.parts ?? {})) part.removeSelf()
  }

  /** Milliseconds after which the reply no longer counts on coming. */
  protected abstract readonly patience: number
  protected abstract timedOut(): void

  private dim(): void {
    const { mask } = this.parts!
    if (mask.parent) return
    stage.addChild(mask).alpha = 0
    tweens.to(mask, { alpha: 1 }, DARKENS_MS)
    this.sign.rise()
  }

  private giveUp(): void {
    this.hide()
    this.timedOut()
  }
}
