import { word } from '@/globals/word'
import { UI_ViewActivityBraveTreasureHelp } from '@/guicode/viewuicode/activity_brave_treasure'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showDrops } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { groupsOf } from './groups'
import { braveScenes } from './scenes'
import { showGroup } from './showGroup'

const percent = (rate: number): string => `${rate / 100}%`

/** The odds: the grand prizes together, and each other group by itself. */
export class ActivityBraveTreasureHelpControl extends EventPage<UI_ViewActivityBraveTreasureHelp> {
  static readonly getInstance = single(
    () => new ActivityBraveTreasureHelpControl(UI_ViewActivityBraveTreasureHelp, braveScenes.help),
  )

  protected override draw(): void {
    const { view } = this
    const groups = groupsOf(this.activityID)
    const grand = groups.filter(({ pool }) => pool.length)
    const others = groups.filter(({ pool }) => !pool.length)
    const grandRate = sumOf(grand, ({ tabledata }) => tabledata.rate)
    view.m_txt_rate.text = word('common_rate', percent(grandRate))
    showDrops(
      view.m_list_grand,
      grand.flatMap(({ pool }) => pool),
    )
    view.m_list_goods.fill(
      others.sort((a, b) => a.tabledata.order - b.tabledata.order),
      (cell, group) => {
        const { rate } = group.tabledata
        showGroup(cell.m_group, group)
        cell.m_txt_rate.text = rate > 0 ? percent(rate) : ''
      },
    )
  }
}
