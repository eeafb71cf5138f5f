import { Point } from '@/engine/Point'
import { tweens } from '@/engine/Tweens'
import type { UI_ViewRoleHead } from '@/guicode/viewuicode/game_role'
import type { UIObject } from '@/uikit/UIObject'

const FLIGHT_MS = 240
const IN_CELL = 72
const IN_AIR = 150

/** The copy of an emote that floats over the list while its slot is chosen. */
export class LiftedEmoji {
  constructor(private readonly view: UI_ViewRoleHead) {}

  rise(icon: string, from: UIObject): void {
    Object.assign(this.view.m_loader_lifted, this.placeOver(from, IN_CELL), { url: icon, visible: true })
    this.fly(this.placeOver(this.view.m_list_look, IN_AIR))
  }

  land(slot: UIObject): void {
    this.fly(this.placeOver(slot, IN_CELL), () => this.vanish())
  }

  vanish(): void {
    tweens.clearAll(this.view.m_loader_lifted)
    this.view.m_loader_lifted.visible = false
  }

  private fly(goal: Record<string, number>, done?: () => void): void {
    tweens.clearAll(this.view.m_loader_lifted)
    tweens.to(this.view.m_loader_lifted, goal, FLIGHT_MS, 'quadOut', done)
  }

  private placeOver({ displayObject, width, height }: UIObject, size: number) {
    const middle = displayObject.localToGlobal(new Point(width / 2, height / 2))
    const { x, y } = this.view.displayObject.globalToLocal(middle)
    return { width: size, height: size, x: x - size / 2, y: y - size / 2 }
  }
}
