import { word } from '@/globals/word'
import type { UI_ItemHeroUpgradeLevel } from '@/guicode/viewuicode/game_hero_cultivate'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { AttributeLine } from '../vos/heroAttributes'

interface Rung {
  readonly level: number
  readonly title: string
  readonly text?: string
  /** The attributes that it changes. */
  readonly gains?: readonly AttributeLine[]
}

export interface Ladder {
  /** By rising level. */
  readonly rungs: readonly Rung[]
  readonly reached: number
  /** The level that the list scrolls to. */
  readonly inView: number
}

/** Of a row: above and below what it says. */
const MARGIN = 24
const GAINS_PER_LINE = 3

/** Levels and what each brings; the highest one that is reached is marked. */
export function showLadder(list: UIList<UI_ItemHeroUpgradeLevel>, { rungs, reached, inView }: Ladder): void {
  const current = rungs.findLast(({ level }) => level <= reached)
  list.fill(rungs, (row, rung) => {
    row.m_txt_level.text = word('common_level', rung.level)
    row.c_current.page = rung === current ? 'own level' : rung.level < reached ? 'reached' : 'not reached'
    showRung(row, rung)
  })
  list.turnTo(
    rungs.findIndex(({ level }) => level === inView),
    true,
  )
}

function showRung(row: UI_ItemHeroUpgradeLevel, { title, text = '', gains = [] }: Rung): void {
  const { m_txt_title: heading, m_txt_info: info, m_list_gain: list } = row
  heading.text = title
  heading.visible = !!title
  info.text = text
  info.visible = !!text
  list.visible = gains.length > 0
  list.height = 36 * Math.ceil(gains.length / GAINS_PER_LINE)
  list.fill(gains, (cell, { icon, value, next }) => {
    cell.m_loader_icon.url = icon
    cell.m_txt_value.text = next || value
  })
  const said = [heading, info, list].filter(part => part.visible)
  row.height = Math.max(
    row.designHeight,
    said.reduce((sum, part) => sum + part.height, MARGIN),
  )
}
