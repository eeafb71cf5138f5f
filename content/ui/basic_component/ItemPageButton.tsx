import { pager } from '../theme/pager'

/** Pager: page of total with a button to each side. */
export const ItemPageButton = pager('txt_page', 'button_left', 'button_right')
