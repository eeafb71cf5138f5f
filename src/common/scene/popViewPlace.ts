interface Size {
  readonly width: number
  readonly height: number
}

interface Box extends Size {
  readonly x: number
  readonly y: number
}

type Side = 'before' | 'after' | 'centre'

/** By the number of the place: left of the anchor or right of it, above or below. */
const PLACES: Readonly<Record<number, readonly [Side, Side]>> = {
  1: ['after', 'before'],
  2: ['before', 'before'],
  3: ['before', 'after'],
  4: ['after', 'after'],
  5: ['centre', 'before'],
  6: ['centre', 'after'],
  7: ['before', 'centre'],
  8: ['after', 'centre'],
}

/** A view never leaves the screen, whatever its anchor does. */
function along(side: Side, start: number, length: number, view: number, room: number): number {
  const at = { before: start - view, after: start + length, centre: start + (length - view) / 2 }[side]
  return Math.max(0, Math.min(at, room - view))
}

/** Where a view stands beside its anchor; without a place, in the middle of the screen. */
export function popViewPlace(place: number, anchor: Box, view: Size, screen: Size): [x: number, y: number] {
  const sides = PLACES[place]
  if (!sides) return [(screen.width - view.width) / 2, (screen.height - view.height) / 2]
  return [
    along(sides[0], anchor.x, anchor.width, view.width, screen.width),
    along(sides[1], anchor.y, anchor.height, view.height, screen.height),
  ]
}
