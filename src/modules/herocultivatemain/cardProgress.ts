import { outOf } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ProgressCommon } from '@/guicode/viewuicode/basic_component'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { cardsFor, VOHeroCultivateControl } from './vos/VOHeroCultivateControl'

/** Green once it is full: then something can be had for it. */
export function showProgress(
  bar: UI_ProgressCommon,
  value: number,
  max: number,
  title = outOf(value, max),
): void {
  bar.max = max
  bar.value = Math.min(value, max)
  bar.m_title.text = title
  bar.c_tint.page = value >= max ? 'green' : 'blue'
}

/** There is no higher level to have. */
export function showTopLevel(bar: UI_ProgressCommon, title = word('hero_level_top')): void {
  showProgress(bar, 1, 1, title)
  bar.c_tint.page = 'blue'
}

/** The cards that the player has of those that the hero's next level needs. Green when it can be paid. */
export function showCardsHeld(bar: UI_ProgressCommon, { levelData: row }: VOItemHero): void {
  if (!row?.cost.length) {
    showTopLevel(bar)
    return
  }
  showProgress(bar, cardsFor(row), row.needCount)
  bar.c_tint.pageIf('green', VOHeroCultivateControl.getInstance().isHeroCultivateLvUp(row))
}
