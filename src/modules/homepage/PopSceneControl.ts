import { SceneControl } from '@/common/scene/SceneControl'
import { type SceneEntry, SceneId } from '@/common/scene/sceneKinds'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { perRole } from '@/modules/gamestate/perRole'
import { game } from '@/modules/utils/game'
import { PopSceneTableDataUtils } from '@/modules/utils/home'
import type { PopSceneTableData } from '@/staticdata/home'
import { single } from '@/utils/single'

/** A panel that may greet the player on the home page. When the player closes it, it calls `go.nextPopUp()`. */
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

const isOpen = (id: number): boolean =>
  SceneControl.getInstance()
    .scenes()
    .some(scene => scene.sceneId === id)

/**
 * Shows the pop-ups that are due one after the other, by the ids of their rows. A shielded one never shows, nor one
 * after a type that its row excludes.
 */
export class PopSceneControl {
  static readonly getInstance = single(() => new PopSceneControl())

  private readonly turns = new Map<number, Turn>()
  private readonly chain = perRole(() => ({
    waiting: [] as Turn[],
    shown: [] as Turn[],
    /** The last one is on its way to the screen. */
    isLoading: false,
  }))

  constructor() {
    SceneControl.getInstance().on(SceneControl.EVENT_SCENE_OPEN, this, () => {
      if (this.isShowing) this.chain.isLoading = false
    })
  }

  /** `type` is one of `PopType`. */
  add(type: number, popUp: PopUp): void {
    const row = PopSceneTableDataUtils.getDataByType(type)
    if (row && !row.isShield) this.turns.set(type, { row, popUp })
  }

  /** Starts the chain anew. */
  showPopScene(): void {
    const waiting = [...this.turns.values()].sort((a, b) => a.row.id - b.row.id)
    Object.assign(this.chain, { waiting, shown: [], isLoading: false })
    this.nextPopScene()
  }

  /** Goes on, unless the tutorial runs, a pop-up is still there or the player has left the home page. */
  nextPopScene(): void {
    const { waiting, shown, isLoading } = this.chain
    if (game.guide.isRunning() || isLoading || this.isShowing || !isOpen(SceneId.homePage)) return
    for (let turn = waiting.shift(); turn; turn = waiting.shift()) {
      const { mutexType } = turn.row
      if (shown.some(({ row }) => mutexType.includes(row.type)) || !turn.popUp.isDue()) continue
      shown.push(turn)
      this.chain.isLoading = true
      turn.popUp.open()
      return
    }
  }

  closeAllPopScene(): void {
    const { shown, isLoading } = this.chain
    Object.assign(this.chain, { waiting: [], shown: [], isLoading: false })
    if (isLoading) PanelSubloadingControl.getInstance().stop()
    for (const { popUp } of shown) SceneControl.getInstance().popSceneByID(popUp.scene.id)
  }

  private get isShowing(): boolean {
    const last = this.chain.shown.at(-1)
    return !!last && isOpen(last.popUp.scene.id)
  }
}
