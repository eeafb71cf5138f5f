import { word } from '@/globals/word'
import type { UI_ItemHeroUpgradeLevel } from '@/guicode/viewuicode/game_hero_cultivate'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

export interface Ladder {
  /** By rising level. */
  readonly rungs: readonly { readonly level: number; readonly title: string; readonly text: string }[]
  readonly reached: number
  /** The level that the list scrolls to. */
  readonly inView: number
}

/** Levels and what each brings; the highest one that is reached is marked. */
export function showLadder(list: UIList<UI_ItemHeroUpgradeLevel>, { rungs, reached, inView }: Ladder): void {
  const current = rungs.findLast(({ level }) => level <= reached)
  list.fill(rungs, (row, rung) => {
    row.m_txt_level.text = word('common_level', rung.level)
    row.m_txt_title.text = rung.title
    row.m_txt_info.text = rung.text
    row.c_current.page = rung === current ? 'own level' : rung.level < reached ? 'reached' : 'not reached'
  })
  list.turnTo(
    rungs.findIndex(({ level }) => level === inView),
    true,
  )
}
