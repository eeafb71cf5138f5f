import { pager } from '../theme/pager'

/** Last row of a paged ranking: turns the pages. */
export const itemRankPage = pager('txt_num', 'btn_left', 'btn_right', 540)
