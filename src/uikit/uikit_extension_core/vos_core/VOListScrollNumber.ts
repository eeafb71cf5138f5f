import type { Ease } from '@/engine/ease'

/** How a list of numbers rolls. */
export class VOListScrollNumber {
  /** Whole turns. */
  m_quan = 0
  /** Milliseconds. */
  m_time = 0
  /** Index of the row that ends on top. */
  m_number = 0
  m_ease: Ease = 'cubicOut'

  reset(turns: number, time: number, number: number, ease: Ease = 'cubicOut'): this {
    this.m_quan = turns
    this.m_time = time
    this.m_number = number
    this.m_ease = ease
    return this
  }
}
