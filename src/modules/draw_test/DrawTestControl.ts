import { Sprite } from '@/engine/Sprite'
import { BattleScreen } from '@/modules/battle/base/render/BattleScreen'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'

const LIFE_MS = 500
const OUTLINE = { line: [2, '#FF0000'] } as const

/** For developers: red outlines over the battle, each for half a second. The build leaves them out. */
export class DrawTestControl implements ITween {
  static readonly getInstance = single(() => new DrawTestControl())

  /** Of the roll game, which puts itself here. */
  addToTestLayer = (_shape: Sprite): void => {}

  private readonly _stateDict = new Map<number, { readonly shape: Sprite; timeLeft: number }>()
  private lastGid = 0

  constructor() {
    TweenControl.getInstance().addTween(this)
  }

  DrawCircle(x: number, y: number, radius: number): void {
    this.add(toField).graphics.circle(x, y, radius, OUTLINE)
  }

  DrawCircleMiniGame(x: number, y: number, radius: number): void {
    this.add(this.addToTestLayer).graphics.circle(x, y, radius, OUTLINE)
  }

  DrawRect(x: number, y: number, points: readonly { x: number; y: number }[]): void {
    const corners = points.flatMap(point => [point.x, point.y])
    this.add(toField).graphics.polygon(x, y, corners, OUTLINE)
  }

  removeDrawTest(gid: number): void {
    this._stateDict.get(gid)?.shape.destroy()
    this._stateDict.delete(gid)
  }

  refresh(elapsedMs: number): void {
    for (const [gid, drawn] of this._stateDict)
      if (drawn.timeLeft > 0) drawn.timeLeft -= elapsedMs
      else this.removeDrawTest(gid)
  }

  private add(show: (shape: Sprite) => void): Sprite {
    const shape = new Sprite()
    show(shape)
    this._stateDict.set(++this.lastGid, { shape, timeLeft: LIFE_MS })
    return shape
  }
}

const toField = (shape: Sprite): void =>
  void BattleScreen.getInstance().m_viewPveContainer.addToTopLayer(shape)
