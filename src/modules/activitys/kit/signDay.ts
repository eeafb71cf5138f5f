import { word } from '@/globals/word'
import type { UI_ItemSignInDrop } from '@/guicode/viewuicode/activity_month_sign_in'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { go } from '@/modules/utils/go'
import type { LoaderBase } from '@/uikit/LoaderBase'
import { iconOf } from './showCost'

export type SignState = UI_ItemSignInDrop['c_state']['page']

export interface SignDay {
  readonly day: number
  readonly state: SignState
  readonly prize: readonly Drop[]
  readonly isGrand?: unknown
  /** Comes with the prize. */
  readonly extra?: Drop
  /** What it costs to make up for a missed day; nothing if that is free. */
  readonly price?: Drop
  /** Signs today, or makes up for a missed day. On other days a tap tells of the prize. */
  sign(): void
}

/** For a cell made by `signDay`. */
export function showSignDay(
  cell: UI_ItemSignInDrop,
  { day, state, prize, isGrand, extra, price, sign }: SignDay,
): void {
  cell.name = `day_${day}`
  cell.c_state.page = state
  cell.c_grand.pageIf('grand', isGrand)
  cell.m_txt_day.text = word('SigInSendGift_8', day)
  cell.c_price.pageIf('priced', state === 'missed' && price)
  cell.m_loader_price.url = price ? iconOf(price) : ''
  cell.m_txt_price.text = price?.dropNum ?? ''
  cell.c_extra.pageIf('extra', extra)
  showPartner(cell.m_loader_partner, extra)
  cell.m_click.setClick(cell, sign)
  showItem(cell, prize[0], state !== 'today' && state !== 'missed')
}

/** What comes with a day's prize, as a small picture; a tap tells of it. */
export function showPartner(picture: LoaderBase, extra: Drop | undefined): void {
  picture.visible = !!extra
  picture.url = extra ? iconOf(extra) : ''
  picture.setClick(picture, () => extra && go.itemInfo(extra.dropID))
}
