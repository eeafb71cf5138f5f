import type { StageEvent } from '@/engine/StageEvent'
import { UI_itemRankPage } from '@/guicode/viewuicode/basic_component'
import type { Component } from '@/uikit/Component'
import type { DrawRow, UIList } from '@/uikit/uikit_extension_core/UIList'

export interface Paging {
  /** From 1. */
  readonly page: number
  readonly pages: number
  /** Asks the server for that page, or draws it. */
  turnTo(page: number): void
}

/** One page of records that are all at hand; the last one if there are fewer. */
export function pageOf<Entry>(all: readonly Entry[], wanted: number, perPage: number) {
  const pages = Math.max(1, Math.ceil(all.length / perPage))
  const page = Math.max(1, Math.min(wanted, pages))
  const first = (page - 1) * perPage
  return { records: all.slice(first, first + perPage), first, page, pages }
}

const PAGER = Symbol('pager')

/** Fills a list with one page. Where there are more, its last row turns them. */
export function fillPage<Row extends Component, Entry>(
  list: UIList<Row>,
  records: readonly Entry[],
  paging: Paging,
  draw: DrawRow<Row, Entry>,
): void {
  const turnTo = (page: number): void => {
    paging.turnTo(page)
    list.scrollPane?.scrollToTop()
  }
  list.fillMixed<Entry | typeof PAGER>(
    paging.pages > 1 ? [...records, PAGER] : records,
    record => (record === PAGER ? UI_itemRankPage.url : list.defaultItem),
    (row, record, index) =>
      record === PAGER
        ? showPager(row as UI_itemRankPage, { ...paging, turnTo })
        : draw(row as Row, record, index),
  )
}

/** For a pager that stands by itself. */
export function showPager(view: UI_itemRankPage, { page, pages, turnTo }: Paging): void {
  view.m_txt_num.text = `${page}/${pages}`
  // The list around it would scroll to the tapped row, and show the new page's end.
  const turn = (by: number) => (tap: StageEvent) => {
    tap.stopPropagation()
    turnTo(page + by)
  }
  view.m_btn_left.setClick(view, turn(-1)).enabled = page > 1
  view.m_btn_right.setClick(view, turn(1)).enabled = page < pages
}
