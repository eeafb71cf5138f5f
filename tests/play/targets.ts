import { hitTest } from '@/engine/hitTest'
import { InputSprite } from '@/engine/InputSprite'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'

export interface Target {
  readonly sprite: Sprite
  /** The names from the stage down to it; rows of one list share theirs. */
  readonly path: string
  readonly at: readonly [x: number, y: number]
}

/** All that a finger can reach right now, in the order of drawing. */
export function targetsIn(parent: Sprite, above: string): Target[] {
  return parent.drawOrder.flatMap(sprite => {
    if (!sprite.visible) return []
    const path = [above, sprite.name].filter(Boolean).join(' > ')
    const takesTaps = sprite instanceof InputSprite || sprite.hasListener('click')
    const at = takesTaps ? reachablePoint(sprite) : undefined
    return [...(at ? [{ sprite, path, at }] : []), ...targetsIn(sprite, path)]
  })
}

/** Its middle, or for a mask whose middle is covered a point near its corner. */
export function reachablePoint(sprite: Sprite): [x: number, y: number] | undefined {
  for (const share of [0.5, 0.04]) {
    const { x, y } = sprite.localToGlobal(new Point(sprite.width * share, sprite.height * share))
    if (x < 0 || y < 0 || x > stage.width || y > stage.height) continue
    for (let hit = hitTest(stage, x, y); hit; hit = hit.parent) if (hit === sprite) return [x, y]
  }
  return undefined
}
