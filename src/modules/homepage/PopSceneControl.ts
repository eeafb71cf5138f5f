import { MessageManager } from '@/common/net/MessageManager'
import { SceneControl } from '@/common/scene/SceneControl'
import type { SceneEntry } from '@/common/scene/sceneKinds'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import { WaitingBoxes } from '@/modules/gameItems/vos/WaitingBoxes'
import { perRole } from '@/modules/gamestate/perRole'
import { game } from '@/modules/utils/game'
import { PopSceneTableDataUtils } from '@/modules/utils/home'
import type { PopSceneTableData } from '@/staticdata/home'
import { single } from '@/utils/single'

/** A panel that may greet the player on the home page. When it has closed, the next one comes. */
export interface PopUp {
  readonly scene: SceneEntry
  /** Asked once a chain, when its turn has come. */
  isDue(): boolean
  open(): void
}

interface Turn {
  readonly row: PopSceneTableData
  readonly popUp: PopUp
}

/** Within this a panel has closed, and what follows it has been asked for. */
const PAUSE_MS = 200
/**
 * On a slow line home shows before what the login asks for. So long the chain waits for it: without it no event's greeting
 * is due.
 */
const PATIENCE_MS = 3000

/** A panel or a chest is on its way to the screen. */
const isAwaited = (): boolean =>
  PanelSubloadingControl.getInstance().isLoading || !WaitingBoxes.getInstance().isAutoOpen

/**
 * Shows the pop-ups that are due one after the other, by the ids of their rows. A shielded one never shows, nor one
 * after a type that its row excludes. They come only while the player sees home and nothing else, not over a new
 * level, a search for a battle or whatever else is open.
 */
export class PopSceneControl {
  static readonly getInstance = single(() => new PopSceneControl())

  private readonly turns = new Map<number, Turn>()
  private readonly chain = perRole(() => ({
    waiting: [] as Turn[],
    shown: [] as Turn[],
    /** The last one is on its way to the screen. */
    isLoading: false,
    patientUntil: 0,
  }))

  constructor() {
    const scenes = SceneControl.getInstance()
    scenes.on('EVENT_SCENE_OPEN', this, this.sceneOpened)
    scenes.on('EVENT_SCENE_CLOSE', this, this.goOnSoon)
  }

  /** `type` is one of `PopType`. */
  add(type: number, popUp: PopUp): void {
    const row = PopSceneTableDataUtils.getDataByType(type)
    if (row && !row.isShield) this.turns.set(type, { row, popUp })
  }

  /** Starts the chain anew. What else an arrival at home brings comes first. */
  showPopScene(): void {
    const waiting = [...this.turns.values()].sort((a, b) => a.row.id - b.row.id)
    Object.assign(this.chain, {
      waiting,
      shown: [],
      isLoading: false,
      patientUntil: clock.now() + PATIENCE_MS,
    })
    this.goOnSoon()
  }

  /** Something is over. What it leads to, by the same tap, comes first. */
  goOnSoon(): void {
    timer.once(PAUSE_MS, this, this.nextPopScene)
  }

  /** Goes on, unless the tutorial runs or the player has something else before their eyes, or soon will. */
  nextPopScene(): void {
    const { waiting, shown, isLoading, patientUntil } = this.chain
    if (!waiting.length || game.guide.isRunning() || isLoading) return
    if (!SceneControl.getInstance().isCheckNoSceneOpened()) return
    const isIgnorant = clock.now() < patientUntil && MessageManager.getInstance().isAnythingUnanswered
    if (isIgnorant || isAwaited()) return void this.goOnSoon()
    for (let turn = waiting.shift(); turn; turn = waiting.shift()) {
      const { mutexType } = turn.row
      if (shown.some(({ row }) => mutexType.includes(row.type)) || !turn.popUp.isDue()) continue
      shown.push(turn)
      this.chain.isLoading = true
      turn.popUp.open()
      return
    }
  }

  /**
   * On a slow line a pop-up takes a while. If the player has opened something else by then, it waits until that has closed.
   */
  private sceneOpened(): void {
    const { chain } = this
    if (!chain.isLoading) return
    chain.isLoading = false
    // One that has found nothing to show has closed at once.
    if (this.isShowing || SceneControl.getInstance().isCheckNoSceneOpened()) return
    PanelSubloadingControl.getInstance().stopPages()
    chain.waiting.unshift(...chain.shown.splice(-1))
  }

  closeAllPopScene(): void {
    const { shown, isLoading } = this.chain
    Object.assign(this.chain, { waiting: [], shown: [], isLoading: false })
    if (isLoading) PanelSubloadingControl.getInstance().stopPages()
    for (const { popUp } of shown) SceneControl.getInstance().popSceneByID(popUp.scene.id)
  }

  private get isShowing(): boolean {
    const last = this.chain.shown.at(-1)
    return SceneControl.getInstance()
      .scenes()
      .some(({ sceneId }) => sceneId === last?.popUp.scene.id)
  }
}
