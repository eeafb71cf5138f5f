import type { Component } from '@/uikit/Component'

/** Keeps a view in a layer for each thing of a set, centred on its place. Views are used again. */
export class Shown<Thing extends { x: number; y: number }, View extends Component> {
  private readonly views = new Map<Thing, View>()
  private readonly spare: View[] = []

  constructor(
    private readonly layer: Component,
    private readonly make: () => View,
    private readonly dress: (view: View, thing: Thing) => void,
  ) {}

  viewOf(thing: Thing): View | undefined {
    return this.views.get(thing)
  }

  follow(things: ReadonlySet<Thing>): void {
    for (const [thing, view] of this.views) {
      if (things.has(thing)) continue
      view.visible = false
      this.views.delete(thing)
      this.spare.push(view)
    }
    for (const thing of things) {
      const view = this.views.get(thing) ?? this.show(thing)
      view.setXY(thing.x - view.width / 2, thing.y - view.height / 2)
    }
  }

  /** Each new one stands behind all that its layer has. */
  private show(thing: Thing): View {
    const view = this.spare.pop() ?? this.make()
    view.visible = true
    this.layer.addChildAt(view, 0)
    this.views.set(thing, view)
    this.dress(view, thing)
    return view
  }
}
