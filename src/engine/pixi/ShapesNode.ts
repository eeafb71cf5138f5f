import { Graphics, type InstructionSet, type Renderer, type RenderLayer } from 'pixi.js'
import { LOOK_GRAYED } from './looks'
import { grayed } from './PictureNode'

/** Filled and outlined shapes. They always go into the common batches, where they can be greyed. */
export class ShapesNode extends Graphics {
  constructor() {
    super()
    this.context.batchMode = 'batch'
  }

  override collectRenderablesSimple(
    instructions: InstructionSet,
    renderer: Renderer,
    layer: RenderLayer,
  ): void {
    const looks = grayed.depth > 0 ? LOOK_GRAYED : 0
    if (looks !== this._roundPixels) {
      this._roundPixels = looks as 0
      this.didViewUpdate = true
    }
    super.collectRenderablesSimple(instructions, renderer, layer)
  }
}
