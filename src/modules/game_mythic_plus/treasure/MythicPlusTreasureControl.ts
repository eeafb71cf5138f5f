/*
 * Lists the level reached last week with each key and draws a card for the `max` and the `min`
 * treasure. A card's button claims the prize directly, unless an extra prize waits beside it; then
 * it leads to the panel where one of the two is chosen. Both cards share one loop, which builds
 * the names of view items and data fields from the side.
 */
import { word } from '@/globals/word'
import { UI_ViewMythicPlusTreasure } from '@/guicode/viewuicode/game_mythic_plus'
import { showDrops } from '@/modules/panels/drops'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { TreasureState } from '../mythicRules'
import { showKey } from '../parts'
import { mythicScenes } from '../scenes'
import { MythicPlusExtraPrizeControl } from './MythicPlusExtraPrizeControl'
import { MythicPlusTreasurePreviewControl } from './MythicPlusTreasurePreviewControl'
import { showReroll, takeTreasure } from './rerolls'

/**
 * A state that isn't listed here gives undefined, and `draw` then falls back to the page 'none'.
 */
const PAGES: Readonly<Record<number, 'can be claimed' | 'claimed' | undefined>> = {
  [TreasureState.claimable]: 'can be claimed',
  [TreasureState.claimed]: 'claimed',
}

/** Last week's key levels, and the two treasures that they have earned. */
export class MythicPlusTreasureControl extends MythicPanel<UI_ViewMythicPlusTreasure> {
  static readonly getInstance = single(
    () => new MythicPlusTreasureControl(UI_ViewMythicPlusTreasure, mythicScenes.treasure),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_preview.onClick(this, () =>
      MythicPlusTreasurePreviewControl.getInstance().scene.showScene(),
    )
  }

  protected override draw(): void {
    const { view, data } = this
    const { lastWeekData: week } = data
    // A key without an entry in last week's data is shown at level 0.
    view.m_list_key.fill(MythicPlusUtils.getKeyArray(), (cell, { id }) =>
      showKey(cell, id, week.keyData.getObj(id)?.maxlevel ?? 0),
    )
    view.m_item_min.m_txt_none.text = word('mythic_treasure_needs_all')
    for (const side of ['max', 'min'] as const) {
      const card = view[`m_item_${side}`]
      const choose = () => MythicPlusExtraPrizeControl.getInstance().openScene(side)
      const isToChoose = week[`${side}ExtraPrize`].length > 0
      card.c_state.page = PAGES[week[`${side}Received`]] ?? 'none'
      // Set at every draw, because the handler holds this draw's `isToChoose`. An old one could
      // claim the first prize without offering the choice.
      card.m_btn_receive.setClick(card, () => (isToChoose ? choose() : takeTreasure(side, false)))
      showDrops(card.m_list_reward, week[`${side}Prize`])
      // This sets the button's click itself, so the override below has to come after it. `choose`
      // follows right after the request, which is why the choice panel can be open before its
      // second prize is known.
      showReroll(card.m_btn_refresh, side, choose)
      // Another roll would replace the last one, which isn't in sight here.
      if (isToChoose) card.m_btn_refresh.setClick(card, choose)
    }
    this.countdown(view.m_txt_time, data.refreshTime)
  }
}
