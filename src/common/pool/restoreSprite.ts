import type { Sprite } from '@/engine/Sprite'

/** Makes a sprite as it was at first, for its next user: taken off, in its place, and heard by nobody. */
export function restoreSprite(sprite: Sprite): void {
  sprite.removeSelf().pos(0, 0).pivot(0, 0).scale(1).offAll()
  sprite.rotation = sprite.zOrder = 0
  sprite.alpha = 1
  sprite.visible = true
  sprite.grayed = false
  sprite.name = ''
}
