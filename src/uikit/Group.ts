import type { Sprite } from '@/engine/Sprite'
import { UIObject } from './UIObject'

/** Shows, hides, fades and moves its members together; it draws nothing itself, and covers no button. */
export class Group extends UIObject {
  private members: readonly UIObject[] = []
  private lastX = 0
  private lastY = 0
  private following = false

  protected override createDisplay(): Sprite {
    const display = super.createDisplay()
    display.quiet = true
    return display
  }

  /** Takes its members, once, when the whole view stands. */
  gather(members: readonly UIObject[]): void {
    this.members = members
    for (const member of members) member.group = this
    this.lookChanged()
  }

  override lookChanged(): void {
    super.lookChanged()
    for (const member of this.members) member.lookChanged()
  }

  override place(): void {
    super.place()
    const dx = this.x - this.lastX
    const dy = this.y - this.lastY
    this.lastX = this.x
    this.lastY = this.y
    // The members follow the view's size on their own.
    if (this.following) return
    for (const member of this.members)
      if (dx || dy) member.setXY(member.x + dx, member.y + dy)
      else member.place()
  }

  override followParent(width: number, height: number): void {
    this.following = true
    super.followParent(width, height)
    this.following = false
  }
}
