/*
 * Fills the parts that chest pop-ups have in common: drop cells, hero preview, prices and the
 * rebate tip. Each helper gets its views from the caller and writes to them directly; nothing is
 * kept at module level. Drops start from sharesOf, whose rows showChestDrops splits between two
 * lists by their show type, and showShare draws a cell of either. Prices are compared with what
 * the bag holds at the time of the call, so a button has to be filled again after the bag changes.
 */
import { word } from '@/globals/word'
import type { UI_ButtonCost } from '@/guicode/viewuicode/basic_component'
import type {
  UI_BtnCostList,
  UI_ItemChestPreview,
  UI_ItemDropView,
  UI_ViewChestInfo,
} from '@/guicode/viewuicode/game_items'
import { VoOpenBoxRebateControl } from '@/modules/activity_openbox_rebate/VoOpenBoxRebateControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { DropTableDataUtils, ItemBoxTableDataUtils } from '@/modules/utils/drops'
import { DropTableData, ItemTableData } from '@/staticdata/items'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'

// What the pop-ups of chests show alike.

const SHOWN_AS_ITEM = 1

/** A chest's drop row and those of its group, as far as they show something. */
export function sharesOf(boxID: number): DropTableData[] {
  // The chest's own row comes first, then its group in table order, one level deep. Ids without a
  // row drop out through the empty array, and a chest without a row gives an empty list.
  const own = DropTableData.getData(ItemBoxTableDataUtils.getItemBoxDropID(boxID))
  const group = own?.dropgroup.flatMap(id => DropTableData.getData(id) ?? []) ?? []
  return [...(own ? [own] : []), ...group].filter(({ id }) => DropTableDataUtils.getDropNumByID(id))
}

/** What the running season adds to a chest. */
export const seasonBonusOf = (boxID: number): DropTableData | undefined =>
  sharesOf(boxID).find(share => share.seasonShow)

/** Fills a list with a chest's money and one with its cards. A tap on cards unfolds their heroes in the preview. */
export function showChestDrops(
  boxID: number,
  money: UIList<UI_ItemDropView>,
  cards: UIList<UI_ItemDropView>,
  preview: UI_ItemChestPreview,
): void {
  // Read once for each call: every later tap filters these same rows again.
  const shares = sharesOf(boxID)
  const isMoney = (share: DropTableData): boolean => share.showType.type === SHOWN_AS_ITEM
  const unfold = (open?: DropTableData): void => {
    // Each tap refills the whole card list, so the cell that was open loses its mark and every
    // click handler knows the new open share.
    cards.fill(
      shares.filter(share => !isMoney(share)),
      (cell, share) => {
        showShare(cell, share)
        cell.c_show_preview.pageIf('heroes shown', share === open)
        // A tap on the open share passes undefined and folds the preview; a tap on another one
        // switches straight to it.
        cell.setClick(cell, () => unfold(share === open ? undefined : share))
      },
    )
    preview.c_show_preview.pageIf('heroes shown', open)
    preview.m_list_preview.fill(open?.previewIDList ?? [], (cell, { heroID }) => {
      const hero = ItemTableData.getData(heroID)
      cell.m_loader_icon.url = hero?.icon_small ?? ''
      cell.c_quality.selectedIndex = hero?.quality ?? 0
    })
    // Folding and the first fill pass no share, so the animation plays only when heroes appear.
    if (open) preview.t_show_panel_preview.play()
  }
  money.fill(shares.filter(isMoney), showShare)
  unfold()
}

/** Unlike a range, a share or "x3", it gets commas. */
const isNumber = (amount: string): boolean => /^\d+$/.test(amount)

function showShare(cell: UI_ItemDropView, { id, showType }: DropTableData): void {
  const item = ItemTableData.getData(showType.itemId)
  cell.c_kind.pageIf('item', showType.type === SHOWN_AS_ITEM)
  cell.c_quality.selectedIndex = item?.quality ?? 0
  cell.m_loader_icon.url = item?.icon ?? ''
  const amount = DropTableDataUtils.getDropNumByID(id)
  // "1500" is handed over as the number 1500, while "10-20" stays the text it is.
  cell.m_txt_num.text = isNumber(amount) ? Number(amount) : amount
}

/**
 * With a count of 10 and times 3, holding 29 is lacking and holding 30 is enough.
 */
const isLacking = ({ id, count }: VOItemBase, times = 1): boolean =>
  VOItemControl.getInstance().getCountByStaticId(id) < count * times

/**
 * Without a cost the button keeps whatever it showed before, so the caller has to deal with that
 * case.
 */
export function showCost(button: UI_ButtonCost, cost: VOItemBase | undefined, times = 1): void {
  if (!cost) return
  button.icon = cost.getIcon(true)
  button.title = button.m_txt_num_red.text = cost.count * times
  button.c_show_num.pageIf('lacking', isLacking(cost, times))
}

export function showCosts(button: UI_BtnCostList, costs: readonly VOItemBase[]): void {
  button.m_list_exchange_btn.fill(costs, (cell, cost) => {
    cell.m_loader_icon.url = cost.getIcon(true)
    cell.m_txt_num.text = cost.count
    cell.c_show_num.pageIf('lacking', isLacking(cost))
  })
}

type RebateView = Pick<UI_ViewChestInfo, 'c_show_reward_tips' | 'm_txt_reward_tips' | 'm_txt_reward_num'>

/** Nothing for the box 0. */
export function showRebate(view: RebateView, boxID: number): void {
  // With 10 needed and 7 opened, missing is 3: the first text appears with a 3. From 10 opened on,
  // missing is 0 or less, and the second text stands without a number.
  const rebate = boxID ? VoOpenBoxRebateControl.getInstance().rebateOf(boxID) : undefined
  const missing = rebate ? rebate.needed - rebate.opened : 0
  view.c_show_reward_tips.pageIf('rebate tip', rebate)
  view.m_txt_reward_tips.text = word(missing > 0 ? 'openbox_rebate_text1' : 'openbox_rebate_text2')
  view.m_txt_reward_num.text = missing > 0 ? missing : ''
}
