import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { Aging } from '@/common/time/Aging'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { TimeUtils } from '@/utils/TimeUtils'

/** Several looks a second, so that no second is skipped or stands twice as long. */
const LOOK_MS = 200

/** A moment in UTC seconds, the name of one of `GameCDControl`'s countdowns, or a question for the seconds left. */
export type Deadline = number | string | (() => number)

export interface CountdownStyle {
  /** The time stands for this word's "%s". */
  readonly word?: WordKey
  /** The two largest units unless said otherwise. */
  readonly format?: (seconds: number) => string
  /** Called when it comes to 0 before the player's eyes. */
  readonly ended?: () => void
}

type Text = { text: string }

/** The texts of one view that count down. Each text has one countdown at most. */
export class Countdowns {
  private readonly running = new Map<Text, { deadline: Deadline; style: CountdownStyle; left?: number }>()

  set(text: Text, deadline: Deadline | undefined, style: CountdownStyle): void {
    if (deadline === undefined) {
      this.running.delete(text)
      text.text = ''
      return
    }
    if (!this.running.size) timer.loop(LOOK_MS, this, this.look)
    const before = this.running.get(text)
    const one = { deadline, style, left: undefined as number | undefined }
    this.running.set(text, one)
    this.write(text)
    // Drawn anew between its last second and the next look: the end is still to be told.
    if (!one.left && before && isSame(before.deadline, deadline)) one.left = before.left
  }

  clear(): void {
    this.running.clear()
    timer.clear(this, this.look)
  }

  private look(): void {
    for (const text of this.running.keys()) this.write(text)
  }

  private write(text: Text): void {
    const one = this.running.get(text)!
    const before = one.left
    one.left = Math.max(0, Math.ceil(secondsUntil(one.deadline)))
    if (one.left === before) return
    const { word: key, format = TimeUtils.formaterTwoUnit, ended } = one.style
    text.text = key ? word(key, format(one.left)) : format(one.left)
    if (!before || one.left) return
    ended?.()
    Aging.getInstance().event('CLOCK_ENDED')
  }
}

/** Each drawing brings a new function, which asks the same. */
const isSame = (one: Deadline, other: Deadline): boolean =>
  one === other || (typeof one === 'function' && typeof other === 'function')

function secondsUntil(deadline: Deadline): number {
  if (typeof deadline === 'function') return deadline()
  if (typeof deadline === 'string') return GameCDControl.getInstance().getLeftSecond(deadline)
  return ServerTimeControl.getInstance().getLeftSecondByUTC(deadline)
}
