import { UI_ItemSelectNumber } from '@/guicode/viewuicode/game_pve'

/** Picks a number. Whoever holds it connects its buttons to `add` and `reduce`. */
export class ItemSelectNumber extends UI_ItemSelectNumber {
  private m_mini = 0
  private m_max = 0
  private m_cur = 0

  get curNumber(): number {
    return this.m_cur
  }

  /** A number outside the limits becomes 0. */
  setMinAndMax(min: number, max: number, current: number): void {
    this.m_mini = min
    this.m_max = max
    this.m_text_max.text = max
    if (!this.update(current)) this.show(0)
  }

  /** Takes a number within the limits. Tells whether it did. */
  update(value: number): boolean {
    const fits = this.m_mini <= value && value <= this.m_max
    if (fits) this.show(value)
    return fits
  }

  add(): void {
    if (this.m_cur < this.m_max) this.show(this.m_cur + 1)
  }

  reduce(): void {
    if (this.m_cur > this.m_mini) this.show(this.m_cur - 1)
  }

  private show(value: number): void {
    this.m_cur = value
    this.m_text_value.text = value
  }
}
