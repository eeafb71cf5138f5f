import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRuneStoneCompound } from '@/guicode/viewuicode/game_rune_stone'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { fitToList } from '@/modules/panels/fitToList'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { runeStoneScenes } from '../scenes'
import { showStones } from '../showStone'
import type { Stones } from '../vos/stoneLists'
import { VORuneStoneControl } from '../vos/VORuneStoneControl'

/** Shows the stones that a composite uses up, before it does. */
export class RuneStoneCompoundControl extends PanelControl<UI_ViewRuneStoneCompound> {
  static readonly getInstance = single(
    () => new RuneStoneCompoundControl(UI_ViewRuneStoneCompound, runeStoneScenes.compound),
  )

  private readonly store = VORuneStoneControl.getInstance()
  private m_compoundList: readonly Stones[] = []

  openScene(stones: readonly Stones[]): void {
    this.m_compoundList = stones
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_cancal.onClick(this, this.hideScene)
    this.view.m_btn_compound.onClick(this, this.compound)
  }

  override updateOnShow(): void {
    this.hear(this.store, 'STONES_MADE', this.hideScene)
  }

  protected override draw(): void {
    const { view, m_compoundList: stones } = this
    const each = stones[0].item.runeCompTab?.itemNum ?? 1
    const all = sumOf(stones, ({ count }) => count)
    view.m_txt_info.text = word('rune_stone_compound_info', each, all / each)
    view.m_list_rune_Stone.fill(stones, (cell, some) => {
      showStones(cell, some)
      // Only spare copies are used up, and its tick would say that the inlaid one is.
      cell.c_inBattleArray.page = 'nowhere'
      cell.setClick(cell, () => go.itemInfo(some.row.id))
    })
    fitToList(view, view.m_list_rune_Stone)
  }

  private compound(): void {
    const counts = new Map(this.m_compoundList.map(({ row, count }) => [row.id, count]))
    const send = (): void => this.store.requestRuneStoneComposite(counts)
    if (!this.m_compoundList.some(({ row }) => row.rare)) send()
    else
      CommonTipsControl.getInstance().openCommonTipsView(
        TypeCommonTips.Common_Tips_type_13,
        word('txt_rune_stone_compound'),
        send,
        0,
        true,
        'answer_combine',
      )
  }
}
