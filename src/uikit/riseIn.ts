import type { Sprite } from '@/engine/Sprite'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import { Component } from './Component'
import type { UIObject } from './UIObject'
import { UIList } from './uikit_extension_core/UIList'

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

const childrenOf = (page: Component): UIObject[] =>
  Array.from({ length: page.numChildren }, (_, at) => page.getChildAt(at)!)

/** As wide as the page are its lowest thing, bars and other pictures, and the place of another page. These stay. */
const isGround = (child: UIObject, at: number, page: Component): boolean =>
  child.width >= page.width && (!at || !(child instanceof Component) || child.height >= page.height)

function rise(content: readonly UIObject[]): void {
  const movement = new Rise(content.map(({ displayObject }) => displayObject))
  movement.left = 1
  tweens.to(movement, { left: 0 }, MS, 'cubicOut')
}

/**
 * What stands on a page rises into its place, while its ground stays. Only its drawing moves: taps, and whoever asks
 * where a thing stands, find it in its place from the beginning.
 */
export function riseIn(page: Component): void {
  if (page.displayObject.node) rise(childrenOf(page).filter((child, at) => !isGround(child, at, page)))
}

/** The same for what another tab brings: all that comes into view, and lists. Called before the page changes. */
export function riseWithTab(page: Component, tabs?: UIObject): void {
  if (!page.displayObject.node) return
  const shown = (): UIObject[] => childrenOf(page).filter(child => child.shown)
  const before = new Set(shown())
  timer.atFrameEnd(before, () =>
    rise(shown().filter(child => child !== tabs && (child instanceof UIList || !before.has(child)))),
  )
}
