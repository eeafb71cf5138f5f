/*
 * Lists the prizes of every level for the tab that is open, `max` or `min`, and marks the row that
 * this week's runs have reached. The tab's name does double duty: it picks the award column and
 * the `Math` function that turns the key levels into one level. `draw` fills the list, fits the
 * view to it and then moves to the marked row.
 */
import { word } from '@/globals/word'
import { UI_ViewMythicPlusTreasurePreview } from '@/guicode/viewuicode/game_mythic_plus'
import { fitToList } from '@/modules/panels/fitToList'
import { Tabs } from '@/modules/panels/Tabs'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { rowsOf } from '@/modules/utils/shapes'
import { MysticRealmLastWeekPrizeTableData } from '@/staticdata/pve'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import type { TreasureSide } from '../mythicRules'
import { showOdds } from '../parts'
import { mythicScenes } from '../scenes'

const layers = rowsOf(MysticRealmLastWeekPrizeTableData)

/** The weekly treasures of every level. What this week has earned so far stands out. */
export class MythicPlusTreasurePreviewControl extends MythicPanel<UI_ViewMythicPlusTreasurePreview> {
  static readonly getInstance = single(
    () =>
      new MythicPlusTreasurePreviewControl(UI_ViewMythicPlusTreasurePreview, mythicScenes.treasurePreview),
  )

  /**
   * Made in `initOnceWhenOnShow`; `highlighted` and `draw` can't do without it.
   */
  declare private tabs: Tabs<TreasureSide>

  /** 0: none. */
  private get highlighted(): number {
    // A key that has no data this week counts as level 0.
    const levels = MythicPlusUtils.getKeyArray().map(({ id }) => this.data.keyData.getObj(id)?.maxlevel ?? 0)
    // The tab keys have to stay names of `Math` functions. Levels 7, 4 and 0 give 7 under `max`
    // and 0 under `min`, so a single key without a level leaves the `min` tab unmarked.
    return Math[this.tabs.current](...levels)
  }

  override initOnceWhenOnShow(): void {
    this.tabs = new Tabs(
      this,
      {
        max: { title: 'mythic_plus_treasure_priview_max_title' },
        min: { title: 'mythic_plus_treasure_priview_min_title' },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  protected override draw(): void {
    const { m_list_award: list } = this.view
    const { highlighted } = this
    list.fill(layers(), (row, layer) => {
      row.c_color.pageIf('highlighted', layer.id === highlighted)
      showOdds(
        row,
        word('mythic_plus_key_level', layer.id),
        this.tabs.current === 'max' ? layer.previewCeilAward : layer.previewFloorAward,
      )
    })
    fitToList(this.view, list)
    // Turns a level into a row index: level 7 is at index 6. This holds as long as the rows run in
    // level order from 1.
    list.openAt(highlighted - 1, true, this.tabs.current)
  }
}
