import { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation, type UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

/** Puts a layer above the earlier ones. It covers the root, and taps pass through where it is empty. */
function layer(name: string): Component {
  const made = root.addChild(new Component())
  made.name = name
  made.displayObject.passThrough = true
  made.relate(root, Relation.size)
  return made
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

  addToUILayer(object: UIObject, index = -1): void {
    this.UILayer.addChildAt(object, index)
  }

  addToTopUILayer(object: UIObject, index = -1): void {
    this.UITopLayer.addChildAt(object, index)
  }

  addToHintLayer(object: UIObject, index = -1): void {
    this.hintLayer.addChildAt(object, index)
  }

  addToGuideLayer(object: UIObject, index = -1): void {
    this.GuidLayer.addChildAt(object, index)
  }

  addToTopLayer(object: UIObject, index = -1): void {
    this.topLayer.addChildAt(object, index)
  }

  addToTopMAXLayer(object: UIObject, index = -1): void {
    this.topMaxLayer.addChildAt(object, index)
  }

  addToPopViewLayer(object: UIObject, index = -1): void {
    this.popViewLayer.addChildAt(object, index)
  }
}
