import { Point } from '@/engine/Point'
import { Rectangle } from '@/engine/Rectangle'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation, UIObject } from '@/uikit/UIObject'

type Fits = (sprite: Sprite, name: string) => boolean

const helpPoint = new Point()

const toLayers = (sprite: Sprite, point: Point): Point =>
  root.displayObject.globalToLocal(sprite.localToGlobal(point))

const named: Fits = (sprite, name) => sprite.name === name

/** The first fitting sprite: each child comes before what is in it. */
function find(container: Sprite, fits: Fits, name: string): Sprite | undefined {
  for (const child of container.children) {
    const found = fits(child, name) ? child : find(child, fits, name)
    if (found) return found
  }
  return undefined
}

/** "view-button" is the first "button" inside the first "view". */
function follow(path: string, container: Sprite, fits: Fits): Sprite | undefined {
  if (!path) return undefined
  let at: Sprite | undefined = container
  for (const name of path.split('-')) at = at && find(at, fits, name)
  return at
}

/** Placing, removing and finding what is on the display. Layers cover the UI root and share its space. */
export class DisplayUtils {
  static removeFromStage(sprite: Sprite | undefined | null): void {
    sprite?.removeSelf()
  }

  static removeFromStage2(object: UIObject | undefined | null): void {
    object?.removeFromParent()
  }

  static removeAllChildren(container: Sprite | Component): void {
    container.removeChildren()
  }

  /** Puts a UI object in the middle of the root; it stays halfway down when the root's height changes. */
  static centerGObjectByStage(object: UIObject | undefined | null): void {
    if (!object) return
    object.setXY((root.width - object.width) / 2, (root.height - object.height) / 2)
    object.relate(root, Relation.middle)
  }

  static centerSpriteByStage(sprite: Sprite): void {
    sprite.pos((stage.width - sprite.width) / 2, (stage.height - sprite.height) / 2)
    sprite.centerX = sprite.centerY = 0
  }

  /** The UI object at the end of a path of names; with a second path, of tooltips or names. */
  static getChildByNamesFromDisplaylist(
    path: string,
    container: UIObject,
    tooltipsPath = '',
  ): UIObject | undefined {
    const found = follow(tooltipsPath || path, container.displayObject, ({ owner }, name) => {
      if (!(owner instanceof UIObject)) return false
      return owner.name === name || (!!tooltipsPath && owner.tooltips === name)
    })
    return found?.owner as UIObject | undefined
  }

  static getSpriteChildByNameFromDisplaylist(name: string, container: Sprite): Sprite | undefined {
    return find(container, named, name)
  }

  static getSpriteChildByNamesFromDisplaylist(path: string, container: Sprite): Sprite | undefined {
    return follow(path, container, named)
  }

  /** A rectangle of the sprite's space moved to the space of the layers; its size stays. */
  static getGlobalsRectangle(sprite: Sprite, { x, y, width, height }: Rectangle): Rectangle {
    const corner = toLayers(sprite, helpPoint.set(x, y))
    return new Rectangle(corner.x, corner.y, width, height)
  }

  /** The bounds of a UI object in the space of the layers. */
  static localToGlobalRectFromGObject({ displayObject, width, height }: UIObject, out: Rectangle): Rectangle {
    const { x, y } = toLayers(displayObject, helpPoint.set(0, 0))
    const end = toLayers(displayObject, helpPoint.set(width, height))
    return out.set(x, y, end.x - x, end.y - y)
  }

  static rad2deg(radians: number): number {
    return (radians / Math.PI) * 180
  }

  static deg2rad(degrees: number): number {
    return (degrees / 180) * Math.PI
  }

  /** Sees to it that the first sprite stands above the second, its sibling. */
  static setTopIndex(first: Sprite, second: Sprite): void {
    const { parent } = first
    if (parent && parent.childIndex(second) > parent.childIndex(first)) parent.swapChildren(first, second)
  }

  /** From now on it is drawn as one picture. */
  static setGObjectBitmap(object: UIObject | Sprite): void {
    const sprite = object instanceof UIObject ? object.displayObject : object
    sprite.cacheMode = 'bitmap'
  }
}
