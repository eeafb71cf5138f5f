import type {
  UI_ItemPartnerDrop,
  UI_ItemRewardCell,
  UI_ProgressCommon,
} from '@/guicode/viewuicode/basic_component'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import type { ProgressBar } from '@/uikit/ProgressBar'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { isDue, type Step } from '../steps'
import { showPartnerOfDrop } from './showPartnerDrop'

type Label = (need: number) => string
/** What a tap on a prize that doesn't wait does; nothing, where the item is to tell of itself. */
export type Explanation = (step: Step, cell: UI_ItemRewardCell) => (() => void) | undefined

/** A prize that waits is claimed by a tap; any other tells what it is. */
export function showStep<S extends Step>(
  cell: UI_ItemRewardCell,
  step: S,
  label: Label,
  claim?: (step: S) => void,
  explanation?: Explanation,
): void {
  const tap = isDue(step) ? () => claim?.(step) : explanation?.(step, cell)
  const partner = cell.getChild<UI_ItemPartnerDrop>('item_partner')
  const bar = cell.getChild<UI_ProgressCommon>('progress')
  cell.c_state.page = step.state === 'not reached' ? 'plain' : step.state
  cell.m_txt_info.text = bar ? '' : label(step.need)
  cell.m_txt_num.text = ''
  const goods = showItem(cell, step.prize, !tap)
  if (goods?.data.database.baseData?.type === ItemType.chest) goods.renderSelf.m_txt_num.text = ''
  cell.m_click.setClick(cell, () => tap?.())
  if (bar) {
    bar.max = 1
    bar.value = step.progress ?? 0
    bar.title = label(step.need)
  }
  const strip = cell.getChild<ProgressBar>('strip')
  if (strip) Object.assign(strip, { max: 1, value: step.progress ?? 0 })
  // Whether it came is decided once the prize is claimed.
  if (partner) showPartnerOfDrop(partner, step.state === 'claimed' ? 0 : step.partnerDrop)
  if (isDue(step)) cell.t_shake.play(null, -1)
  else cell.t_shake.toStart()
}

/** Special ones are marked. A long row turns to the first that is not claimed. */
export function showSteps<S extends Step, Cell extends UI_ItemRewardCell>(
  list: UIList<Cell>,
  steps: readonly S[],
  label: Label,
  claim?: (step: S) => void,
  explanation?: Explanation,
): void {
  list.fill(steps, (cell, step) => {
    cell.name = `prize_${step.need}`
    showStep(cell, step, label, claim, explanation)
    cell.c_special.page = !step.need ? 'for taking part' : step.isSpecial ? 'highlighted' : 'usual'
  })
  list.turnTo(steps.findIndex(({ state }) => state !== 'claimed') - 1, true)
}
