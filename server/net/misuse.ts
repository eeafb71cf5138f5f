import { Allowance } from '../allowance'

/** A client does what it may not. That is no fault of the server's, and takes a line in its log. */
export class Misuse extends Error {}

/** So many lines in an hour: else whoever goes on and on would fill the disk, and nothing could be saved any more. */
const MOST_LINES = 1000
const lines = new Allowance(MOST_LINES / 3600, MOST_LINES)

export function note(id: number, { message }: Misuse): void {
  if (lines.take()) console.warn(`Message ${id}: ${message}`)
}
