import type { UI_ItemRoundResult } from '@/guicode/viewuicode/basic_component'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { RoundResult } from './vos/VOBattleArraySelectControl'

/** The mark of the round `news` pops up. */
export function showRoundMarks(list: UIList<UI_ItemRoundResult>, results: readonly number[], news = 0): void {
  list.fill(results, (mark, result, at) => {
    mark.c_result.selectedIndex = result + 1
    if (at + 1 === news) mark[result === RoundResult.won ? 't_win' : 't_lost'].play()
  })
}
