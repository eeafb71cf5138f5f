import { tweens } from '@/engine/Tweens'
import type { UI_ItemUnionHeroStrip, UI_ItemUnionStripHero } from '@/guicode/viewuicode/game_union'
import { setting } from '@/modules/utils/setting'
import type { ItemTableData } from '@/staticdata/items'

const GAP = 16
const REVEAL_MS = 3000

const wrapped = (at: number, length: number): number => ((at % length) + length) % length

/** Heroes that pass by without end. A cell that has left on one side comes back on the other. */
export class HeroStrip {
  private readonly cells: UI_ItemUnionStripHero[]
  private heroes: readonly ItemTableData[] = []
  private middle = 0

  constructor(private readonly view: UI_ItemUnionHeroStrip) {
    this.cells = Array.from(
      { length: view.numChildren },
      (_, at) => view.getChildAt(at) as UI_ItemUnionStripHero,
    )
    for (const cell of this.cells) cell.pivot(0.5)
  }

  /** Which hero stands in the middle; a fraction lies between two. */
  get position(): number {
    return this.middle
  }
  set position(middle: number) {
    const { cells, heroes } = this
    const first = Math.round(middle) - (cells.length >> 1)
    this.middle = middle
    for (let at = first; at < first + cells.length; at++) {
      const cell = cells[wrapped(at, cells.length)]
      const away = (at - middle) * (cell.width + GAP)
      const scale = 1 + 0.1 * (1 - Math.abs(away) / cell.width)
      cell.icon = heroes[wrapped(at, heroes.length)]?.icon ?? ''
      cell.x = (this.view.width - cell.width) / 2 + away
      cell.scaleX = cell.scaleY = scale
      // Gone when its middle reaches the strip's end.
      cell.alpha = Math.min(1, Math.max(0, (this.view.width / 2 - Math.abs(away)) / (cell.width / 2)))
    }
  }

  idle(heroes = this.heroes): void {
    this.stop()
    this.heroes = heroes
    this.view.visible = heroes.length > 0
    if (!heroes.length) return
    const ms = heroes.length * setting('union_shop_hero_list_tween_time')
    this.position = this.middle % heroes.length
    tweens.to(this, { position: this.middle + heroes.length }, ms, 'linear', () => this.idle())
  }

  /** False if the hero is not on the strip. */
  runTo(heroID: number, arrived: () => void): boolean {
    const { length } = this.heroes
    const at = this.heroes.findIndex(({ id }) => id === heroID)
    if (at < 0) return false
    this.stop()
    tweens.to(
      this,
      { position: (Math.ceil(this.middle / length) + 1) * length + at },
      REVEAL_MS,
      'cubicOut',
      arrived,
    )
    return true
  }

  stop(): void {
    tweens.clearAll(this)
  }
}
