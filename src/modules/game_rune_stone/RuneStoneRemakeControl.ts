import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRuneStoneRemake } from '@/guicode/viewuicode/game_rune_stone'
import { ask } from '@/modules/alert/ask'
import { canPay } from '@/modules/mall/purchases'
import { showDrops } from '@/modules/panels/drops'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { go } from '@/modules/utils/go'
import { qualityOf } from '@/modules/utils/items'
import type { ItemGemTableData } from '@/staticdata/gems'
import { single } from '@/utils/single'
import { remakeCost } from './inlay'
import { runeStoneScenes } from './scenes'
import { showRuneInfo, showStone } from './showStone'
import { VORuneStoneControl } from './vos/VORuneStoneControl'

/** Trades a spare stone for another one of its part and quality. */
export class RuneStoneRemakeControl extends PanelControl<UI_ViewRuneStoneRemake> {
  static readonly getInstance = single(
    () => new RuneStoneRemakeControl(UI_ViewRuneStoneRemake, runeStoneScenes.remake),
  )

  private readonly store = VORuneStoneControl.getInstance()
  declare private stone: ItemGemTableData

  openScene(stone: ItemGemTableData): void {
    this.stone = stone
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_remake.onClick(this, this.remake)
  }

  override updateOnShow(): void {
    this.hear(this.store, 'STONES_MADE', this.hideScene)
  }

  protected override draw(): void {
    const { view, stone } = this
    const quality = qualityOf(stone.id)
    const others = RuneStoneTableDataUtils.getRuneStoneByPart(stone.slotType).filter(
      other => other !== stone && qualityOf(other.id) === quality,
    )
    showRuneInfo(view.m_rune_info, stone, 0)
    view.m_list_result.fill(others, (cell, other) => {
      showStone(cell, other)
      cell.setClick(cell, () => go.itemInfo(other.id))
    })
    showDrops(view.m_list_cost, remakeCost(quality))
  }
  private remake(): void {
    const { id, rare } = this.stone
    if (!canPay(remakeCost(qualityOf(id)))) return
    const send = (): void => this.store.requestRuneStoneRefinement(id)
    // A part has a single rare stone, so it never becomes another one.
    if (!rare) send()
    else ask(word('rune_stone_remake_rare'), 'remake', send)
  }
}
