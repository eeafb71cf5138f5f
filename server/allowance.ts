import { clock } from '@/engine/clock'
import { singleFor } from '@/utils/single'

/** How much somebody may do: so much in a second, and after a pause so much at once. */
export class Allowance {
  private done = 0
  private doneAt = clock.now()

  constructor(
    private readonly aSecond: number,
    private readonly atOnce: number,
  ) {}

  /** Takes so much of it; false if there isn't as much. */
  take(amount = 1): boolean {
    const time = clock.now()
    const lately = Math.max(0, this.done - ((time - this.doneAt) / 1000) * this.aSecond)
    const isThere = lately + amount <= this.atOnce
    this.done = lately + (isThere ? amount : 0)
    this.doneAt = time
    return isThere
  }
}

export interface Pace {
  readonly aSecond: number
  readonly atOnce: number
}

/** The same for everybody: tells whether somebody may do it once more. */
export function allowing<Who extends object>({ aSecond, atOnce }: Pace): (who: Who) => boolean {
  const allowanceOf = singleFor((_: Who) => new Allowance(aSecond, atOnce))
  return who => allowanceOf(who).take()
}
