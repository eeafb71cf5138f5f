import type { UI_ItemMilestone } from '@/guicode/viewuicode/basic_component'
import { showItem } from '@/modules/panels/drops'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import type { Milestone } from '../milestones'

const LEAST_WIDTH = 108

/** Fills a `MilestoneTrack`, and brings the first prize that is not taken into view. */
export function showMilestones(
  list: UIList<UI_ItemMilestone>,
  milestones: readonly Milestone[],
  claim: (need: number) => void,
  label: (need: number) => string = String,
): void {
  const width = Math.floor(list.width / milestones.length)
  list.fill(milestones, (row, milestone, at) => {
    // A little narrower, if then none is cut off.
    row.width = width < row.designWidth && width >= LEAST_WIDTH ? width : row.designWidth
    showMilestone(row, milestone, claim, label)
    // The bar goes from the middle of the prize before to that of this one. The first begins at its prize's edge.
    const middle = row.width / 2
    row.m_pro_value.x = at ? -middle : row.m_item.x
    row.m_pro_value.width = middle - row.m_pro_value.x
  })
  list.turnTo(milestones.findIndex(({ state }) => state !== 'claimed'))
}

export function showMilestone(
  row: UI_ItemMilestone,
  { need, prize, state, value, max, isHigh }: Milestone,
  claim: (need: number) => void,
  label: (need: number) => string = String,
): void {
  const isDue = state === 'can be claimed'
  row.name = `milestone_${need}`
  row.c_state.page = state
  row.c_rank.pageIf('high', isHigh)
  row.m_txt_need.text = label(need)
  row.m_pro_value.max = max
  row.m_pro_value.value = value
  row.m_pro_value.m_title.visible = false
  row.m_click.setClick(row, () => claim(need))
  showItem(row, prize[0], !isDue)
}
