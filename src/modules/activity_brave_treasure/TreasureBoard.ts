import { tweens } from '@/engine/Tweens'
import {
  type UI_ItemBraveTreasureBoard,
  UI_ItemBraveTreasureGrand,
} from '@/guicode/viewuicode/activity_brave_treasure'
import { Cues } from '@/modules/activitys/kit/Cues'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import { PartControl } from '@/modules/panels/PartControl'
import { AnimationUtils } from '@/utils/AnimationUtils'
import { NumberUtils } from '@/utils/NumberUtils'
import type { PrizeGroup } from './groups'
import { showGroup } from './showGroup'

const LAPS = 3
/** A step of the light, at its fastest and at its end. */
const STEP_MS = [55, 330]
const SLOWING_STEPS = 7
const REST_MS = 600
const FLIGHT_MS = 500
const FLIGHT_RISE = 200
/** Where grand prizes land, as shares of the board's width and height. */
const LANDING_POINTS = [0.5, 0.36, 0.64, 0.22, 0.78].flatMap(x => [0.72, 0.3].map(y => ({ x, y })))

/** The six groups around the showcase, and the show of a draw on them. */
export class TreasureBoard extends PartControl<UI_ItemBraveTreasureBoard> {
  private readonly cues = new Cues()
  private groups: readonly PrizeGroup[] = []
  /** Places on which none has landed yet. */
  private landing: { x: number; y: number }[] = []
  private readonly m_grandPrizeList: UI_ItemBraveTreasureGrand[] = []

  private get cells() {
    const { view } = this
    return [
      view.m_item_draw1,
      view.m_item_draw2,
      view.m_item_draw3,
      view.m_item_draw4,
      view.m_item_draw5,
      view.m_item_draw6,
    ]
  }

  show(groups: readonly PrizeGroup[]): void {
    this.groups = groups
    for (const [at, cell] of this.cells.entries()) showGroup(cell, groups[at])
    if (!this.view.t_change.playing) this.showcase(0)
  }

  override updateOnHide(): void {
    this.view.t_change.stop()
    this.reset()
  }

  /** The light stops on the best of the groups that were won; then their grand prizes fly out. */
  play(groupIds: readonly number[], rewards: readonly Drop[], done: () => void): void {
    const places = groupIds.map(id => this.groups.findIndex(({ tabledata }) => tabledata.groupId === id))
    const rows = places.map(at => this.groups[at].tabledata)
    const rarest = rows.indexOf(rows.toSorted((a, b) => a.rate - b.rate)[0])
    const grand = rewards.filter((_, at) => rows[at].isGrand)
    this.reset()
    this.loopDrawTreasure(0, LAPS * this.cells.length + places[rarest], () => {
      this.light(...places)
      playDrawSound(grand.length ? 'grand' : 'win')
      if (grand.length) this.view.t_burst.play()
      this.playGrandPrize(grand, done)
    })
  }

  reset(): void {
    this.cues.stop()
    this.light()
    this.landing = []
    AnimationUtils.bezierEnable = false
    for (const prize of this.m_grandPrizeList.splice(0)) {
      tweens.clearAll(prize)
      prize.dispose()
    }
  }

  private light(...places: number[]): void {
    for (const [at, cell] of this.cells.entries()) cell.c_light.pageIf('lit', places.includes(at))
  }

  private loopDrawTreasure(step: number, last: number, done: () => void): void {
    const at = step % this.cells.length
    const [fastest, slowest] = STEP_MS
    const slowness = Math.max(0, 1 - (last - step) / SLOWING_STEPS) ** 2
    this.light(at)
    this.cells[at].t_loop.play()
    playDrawSound('tick')
    this.cues.at(fastest + (slowest - fastest) * slowness, () =>
      step < last ? this.loopDrawTreasure(step + 1, last, done) : done(),
    )
  }

  private playGrandPrize([first, ...rest]: readonly Drop[], done: () => void): void {
    if (!first) return void this.cues.at(REST_MS, done)
    const { view, m_grandPrizeList: landed } = this
    const prize = view.addChild(UI_ItemBraveTreasureGrand.createInstance())
    const placeAt = (x: number, y: number) => ({
      x: view.width * x - prize.width / 2,
      y: view.height * y - prize.height / 2,
    })
    if (!this.landing.length) this.landing = [...LANDING_POINTS]
    const [point] = this.landing.splice(NumberUtils.getRandomInt(0, this.landing.length), 1)
    const [from, to] = [placeAt(0.5, 0.4), placeAt(point.x, point.y)]
    const bend = { x: (from.x + to.x) / 2, y: to.y - FLIGHT_RISE }
    landed.push(prize.setXY(from.x, from.y))
    prize.m_loader_icon.url = itemOfDrop(first)?.getIcon() ?? ''
    AnimationUtils.bezierEnable = true
    AnimationUtils.animBezierLine(prize, [from, bend, to], FLIGHT_MS, () => this.playGrandPrize(rest, done))
  }

  /** One grand prize after the other; beside a piece of a suit stands its hero. */
  private showcase(turn: number): void {
    const { view } = this
    const pool = this.groups.flatMap(group => group.pool)
    const item = pool.length ? itemOfDrop(pool[turn % pool.length]) : undefined
    const heroID = item instanceof VOHeroEquip && item.m_suitTab?.specialHero
    view.m_loader_equip.url = item?.getIcon() ?? ''
    view.m_loader_hero.url = (heroID && VOItemFactory.createItemDataBy(heroID)?.getIcon()) || ''
    view.m_txt_name.text = item?.getName() ?? ''
    view.t_change.play(() => this.showcase(turn + 1))
  }
}
