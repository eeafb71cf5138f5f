import type { Sprite } from '@/engine/Sprite'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import { Component } from './Component'
import type { UIObject } from './UIObject'

const HEIGHT = 24
const FAINTEST = 0.5
const MS = 140

class Rise {
  private _left = 1

  constructor(private readonly content: readonly Sprite[]) {}

  /** From 1 to 0. */
  get left(): number {
    return this._left
  }
  set left(left: number) {
    this._left = left
    // Whoever fills the page sets places and looks until then.
    timer.atFrameEnd(this, this.show)
  }

  private show(): void {
    for (const { node, y, alpha } of this.content) {
      if (!node) continue
      node.y = y + HEIGHT * this._left
      node.alpha = alpha * (1 - (1 - FAINTEST) * this._left)
    }
  }
}

const contentOf = (page: Component): Sprite[] =>
  Array.from({ length: page.numChildren }, (_, at) => page.getChildAt(at)!)
    .filter((child, at) => !isGround(child, at, page))
    .map(({ displayObject }) => displayObject)

/** As wide as the page are its lowest thing, bars and other pictures, and the place of another page. These stay. */
const isGround = (child: UIObject, at: number, page: Component): boolean =>
  child.width >= page.width && (!at || !(child instanceof Component) || child.height >= page.height)

/**
 * What stands on a page rises into its place, while its ground stays. Only its drawing moves: taps, and whoever asks
 * where a thing stands, find it in its place from the beginning.
 */
export function riseIn(page: Component): void {
  if (!page.displayObject.node) return
  const rise = new Rise(contentOf(page))
  rise.left = 1
  tweens.to(rise, { left: 0 }, MS, 'cubicOut')
}
