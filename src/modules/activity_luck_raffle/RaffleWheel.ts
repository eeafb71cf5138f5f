import { timer } from '@/engine/Timer'
import { UI_ItemAward, type UI_ItemLuckRaffleWheel } from '@/guicode/viewuicode/activity_luck_raffle'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { showItem } from '@/modules/panels/drops'
import { setting } from '@/modules/utils/setting'
import type { ActivityLuckRafflePoolTableData } from '@/staticdata/activityDraws'
import { DisplayUtils } from '@/utils/DisplayUtils'

const LISTEN_MS = 40
const REST_MS = 700

/** The prizes in a circle, and the arrow that turns to one of them. */
export class RaffleWheel {
  private readonly m_array: UI_ItemAward[] = []
  private prizes: readonly ActivityLuckRafflePoolTableData[] = []

  constructor(private readonly view: UI_ItemLuckRaffleWheel) {}

  private get step(): number {
    return 360 / this.prizes.length
  }

  show(prizes: readonly ActivityLuckRafflePoolTableData[]): void {
    const { view, m_array: cells } = this
    const radius = setting('luck_raffle_panel_base_radius')
    this.prizes = prizes
    for (const spare of cells.splice(prizes.length)) spare.dispose()
    for (const [at, { prize }] of prizes.entries()) {
      const angle = DisplayUtils.deg2rad(this.step * at)
      cells[at] ??= view.addChild(UI_ItemAward.createInstance())
      cells[at].setXY(
        (view.width - cells[at].width) / 2 + radius * Math.sin(angle),
        (view.height - cells[at].height) / 2 - radius * Math.cos(angle),
      )
      showItem(cells[at], prize[0])
    }
  }

  pointAt(prizeID: number): void {
    this.stop()
    this.view.m_img_arrow.rotation = this.angleOf(prizeID)
    this.followArrow()
  }

  spinTo(prizeID: number, done: () => void): void {
    const { t_scroll: scroll, m_img_arrow: arrow } = this.view
    const turns = setting('luck_raffle_draw_play_animation_base_angle')
    scroll.setLabel('start', arrow.rotation % 360)
    scroll.setLabel('end', this.angleOf(prizeID) + 360 * turns)
    timer.loop(LISTEN_MS, this, this.followArrow)
    scroll.play(() => {
      this.pointAt(prizeID)
      this.m_array[this.placeOfArrow].t_won.play()
      playDrawSound('win')
      timer.once(REST_MS, this, done)
    })
  }

  stop(): void {
    timer.clearAll(this)
    this.view.t_scroll.stop()
  }

  private angleOf(prizeID: number): number {
    return this.step * this.prizes.findIndex(row => row.prizeID === prizeID)
  }

  private get placeOfArrow(): number {
    return Math.round(this.view.m_img_arrow.rotation / this.step) % this.prizes.length
  }

  /** Each prize lights up with a click as the arrow comes by. */
  private followArrow(): void {
    const place = this.placeOfArrow
    if (this.m_array[place]?.c_light.page !== 'lit') playDrawSound('tick')
    for (const [at, cell] of this.m_array.entries()) cell.c_light.pageIf('lit', at === place)
  }
}
