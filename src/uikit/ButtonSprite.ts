import type { Hearers } from '@/engine/Dispatcher'
import { Sprite } from '@/engine/Sprite'
import type { Button } from './Button'

/** What the button itself does at a pointer event. */
const ACTS: Record<string, (button: Button, event: unknown) => void> = {
  mousedown: button => button.press(true),
  mouseup: button => button.press(false),
  mouseout: button => button.press(false),
  click: (button, event) => button.tap(event),
}
const NOBODY: Hearers = []

/** Lets a button act before all who listen to it; code that drops every listener doesn't reach the button. */
export class ButtonSprite extends Sprite {
  override hasListener(type: string): boolean {
    return type in ACTS || super.hasListener(type)
  }

  override hearers(type: string): Hearers | undefined {
    return super.hearers(type) ?? (type in ACTS ? NOBODY : undefined)
  }

  override deliver(type: string, list: Hearers | undefined, values: readonly unknown[]): boolean {
    ACTS[type]?.(this.owner as Button, values[0])
    return super.deliver(type, list, values)
  }
}
