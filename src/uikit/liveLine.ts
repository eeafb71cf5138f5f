import type { LineEntry } from './format'
import type { UIObject } from './UIObject'

export const SHARE_BEFORE = { start: 0, center: 0.5, end: 1 }
/** Texts that are too long for their row become this small at most. */
const LEAST_SCALE = 0.5

/** What is hidden takes no room in a line, nor does a picture without an address or an empty text. */
const takesRoom = (child: UIObject & { url?: string; text?: unknown }): boolean =>
  child.shown && child.url !== '' && child.text !== ''

const isText = ({ entry }: UIObject): boolean => (entry as { kind?: string } | undefined)?.kind === 'text'

const sizeAlong = ({ direction }: LineEntry) => (direction === 'row' ? 'width' : 'height')

/** How long a line is, whose component has grown by so much along it since its design. */
const roomOf = ({ span, follow }: LineEntry, grown: number): number => span[1] + (follow?.[1] ?? 0) * grown

/** How long a child of a line may be beside the others that show. */
export function roomBeside(
  child: UIObject,
  line: LineEntry,
  children: readonly UIObject[],
  grown: number,
): number {
  const others = line.children.map(index => children[index]).filter(one => one !== child && takesRoom(one))
  return others.reduce((left, one) => left - one[sizeAlong(line)] - line.gap, roomOf(line, grown))
}

/** Fits the box of a line to its length. Gives where the line begins. */
function embrace(
  { box, grounds, sides, isPlaced }: NonNullable<LineEntry['hug']>,
  children: readonly UIObject[],
  at: number,
  length: number,
): number {
  const holder = children[box]
  holder.width = sides[0] + length + sides[1]
  if (!isPlaced) holder.x = at - sides[0]
  for (const index of grounds) {
    children[index].x = holder.x
    children[index].width = holder.width
  }
  return holder.x + sides[0]
}

/**
 * Places the children of a line side by side as wide (or high) as they are now. In a row that is longer than
 * its room the texts shrink. `grown` is how much the component has grown along the line since its design.
 */
export function layLine(line: LineEntry, children: readonly UIObject[], grown: number): void {
  const along = line.direction === 'row' ? 'x' : 'y'
  const size = sizeAlong(line)
  const start = line.span[0] + (line.follow?.[0] ?? 0) * grown
  const room = roomOf(line, grown)
  let length = -line.gap
  let texts = 0
  for (const index of line.children) {
    const child = children[index]
    if (!takesRoom(child)) continue
    length += child[size] + line.gap
    if (along === 'x' && isText(child)) texts += child.width
  }
  const scale = texts && length > room ? Math.max(LEAST_SCALE, 1 - (length - room) / texts) : 1
  length -= texts * (1 - scale)
  let at = start + (room - length) * SHARE_BEFORE[line.align]
  if (line.hug) at = embrace(line.hug, children, at, length)
  for (const index of line.children) {
    const child = children[index]
    if (!takesRoom(child)) continue
    const share = texts && isText(child) ? scale : 1
    if (share !== child.scaleX && isText(child)) {
      child.pivot(0, 0.5)
      child.uniformScale = share
    }
    child[along] = at
    at += child[size] * share + line.gap
  }
}
