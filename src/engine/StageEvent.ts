import type { Hearers } from './Dispatcher'
import type { Sprite } from './Sprite'

/** An event that runs from a sprite up to the stage. */
export class StageEvent {
  /** Where it started: the display object of a UI object or a sprite of the game, never an inner one. */
  readonly target: Sprite
  /** Whose listeners are being called. */
  currentTarget: Sprite
  stopped = false

  constructor(
    readonly type: string,
    target: Sprite,
    readonly stageX = 0,
    readonly stageY = 0,
    readonly touchId = 0,
    /** How far the wheel was turned, in points; down is positive. */
    readonly delta = 0,
  ) {
    this.target = target
    this.currentTarget = target
  }

  /** The sprites further up do not hear the event. */
  stopPropagation(): void {
    this.stopped = true
  }
}

/** Sprites on an event's way and who listened there when it started. */
interface Way {
  sprites: Sprite[]
  hearers: (Hearers | undefined)[]
}
const ways: Way[] = []

/**
 * Calls the event's listeners from its target up to the stage. Way and listeners are fixed at the start:
 * who begins to listen meanwhile does not hear it.
 */
export function bubble(event: StageEvent): void {
  const way = ways.pop() ?? { sprites: [], hearers: [] }
  const { sprites, hearers } = way
  for (let at: Sprite | undefined = event.target; at; at = at.parent) {
    const list = at.hearers(event.type)
    if (!list) continue
    sprites.push(at)
    hearers.push(list)
  }
  const values = [event]
  for (let at = 0; at < sprites.length && !event.stopped; at++) {
    event.currentTarget = sprites[at]
    sprites[at].deliver(event.type, hearers[at], values)
  }
  sprites.length = hearers.length = 0
  ways.push(way)
}
