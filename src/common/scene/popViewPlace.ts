import type { ForEach } from '@/utils/ForEach'

interface Size {
  readonly width: number
  readonly height: number
}

export interface Box extends Size {
  readonly x: number
  readonly y: number
}

type Side = 'before' | 'after' | 'centre'

/** Beside its anchor, or in the middle of the screen. */
export const PopPlace = {
  middle: 0,
  rightAbove: 1,
  leftAbove: 2,
  leftBelow: 3,
  rightBelow: 4,
  above: 5,
  below: 6,
  left: 7,
  right: 8,
} as const

const SIDES: ForEach<Omit<typeof PopPlace, 'middle'>, readonly [Side, Side]> = {
  [PopPlace.rightAbove]: ['after', 'before'],
  [PopPlace.leftAbove]: ['before', 'before'],
  [PopPlace.leftBelow]: ['before', 'after'],
  [PopPlace.rightBelow]: ['after', 'after'],
  [PopPlace.above]: ['centre', 'before'],
  [PopPlace.below]: ['centre', 'after'],
  [PopPlace.left]: ['before', 'centre'],
  [PopPlace.right]: ['after', 'centre'],
}

/** A view never leaves the screen, whatever its anchor does. */
function along(side: Side, start: number, length: number, view: number, room: number): number {
  const at = { before: start - view, after: start + length, centre: start + (length - view) / 2 }[side]
  return Math.max(0, Math.min(at, room - view))
}

/** The corner of a view that stands at one of `PopPlace`. */
export function popViewPlace(place: number, anchor: Box, view: Size, screen: Size): [x: number, y: number] {
  const sides = SIDES[place]
  if (!sides) return [(screen.width - view.width) / 2, (screen.height - view.height) / 2]
  return [
    along(sides[0], anchor.x, anchor.width, view.width, screen.width),
    along(sides[1], anchor.y, anchor.height, view.height, screen.height),
  ]
}
