interface Size {
  readonly width: number
  readonly height: number
}

interface Box extends Size {
  readonly x: number
  readonly y: number
}

type Axis = 'before' | 'after' | 'centre'

/** By the number of the place: left of the anchor or right of it, above or below. */
const PLACES: Readonly<Record<number, readonly [Axis, Axis]>> = {
  1: ['after', 'before'],
  2: ['before', 'before'],
  3: ['before', 'after'],
  4: ['after', 'after'],
  5: ['centre', 'before'],
  6: ['centre', 'after'],
  7: ['before', 'centre'],
  8: ['after', 'centre'],
}

function along(side: Axis, start: number, length: number, view: number, room: number): number {
  if (side === 'before') return Math.max(start - view, 0)
  if (side === 'after') return Math.min(start + length, room - view)
  return start + (length - view) / 2
}

/** Where a view stands beside its anchor, kept on the screen; without a place, in the middle of the screen. */
export function popViewPlace(place: number, anchor: Box, view: Size, screen: Size): [x: number, y: number] {
  const sides = PLACES[place]
  if (!sides) return [(screen.width - view.width) / 2, (screen.height - view.height) / 2]
  return [
    along(sides[0], anchor.x, anchor.width, view.width, screen.width),
    along(sides[1], anchor.y, anchor.height, view.height, screen.height),
  ]
}
