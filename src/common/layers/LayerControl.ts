import type { Sprite } from '@/engine/Sprite'
import { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation, UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

/** Puts a layer above the earlier ones. It covers the root, and taps pass through where it is empty. */
function layer(name: string): Component {
  const made = root.addChild(new Component())
  made.name = name
  made.displayObject.passThrough = true
  made.relate(root, Relation.size)
  return made
}

/** Views and plain sprites stand on the same layers. */
type Shown = UIObject | Sprite

function add(to: Component, object: Shown, index = -1): void {
  if (object instanceof UIObject) to.addChildAt(object, index)
  else to.displayObject.addChildAt(object, index)
}

/** The layers on which everything stands, from the lowest to the highest. An index of -1 means on top. */
export class LayerControl {
  static readonly getInstance = single(() => new LayerControl())

  readonly UILayer = layer('UILayer')
  readonly UITopLayer = layer('UITopLayer')
  readonly hintLayer = layer('hintLayer')
  readonly GuidLayer = layer('GuidLayer')
  readonly topLayer = layer('topLayer')
  readonly topMaxLayer = layer('topMaxLayer')
  readonly popViewLayer = layer('popViewLayer')

  addToUILayer(object: Shown, index?: number): void {
    add(this.UILayer, object, index)
  }

  addToTopUILayer(object: Shown, index?: number): void {
    add(this.UITopLayer, object, index)
  }

  addToHintLayer(object: Shown, index?: number): void {
    add(this.hintLayer, object, index)
  }

  addToGuideLayer(object: Shown, index?: number): void {
    add(this.GuidLayer, object, index)
  }

  addToTopLayer(object: Shown, index?: number): void {
    add(this.topLayer, object, index)
  }

  addToTopMAXLayer(object: Shown, index?: number): void {
    add(this.topMaxLayer, object, index)
  }

  addToPopViewLayer(object: Shown, index?: number): void {
    add(this.popViewLayer, object, index)
  }
}
