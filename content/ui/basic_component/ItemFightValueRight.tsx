import { fightValue } from './ItemFightValue'

/** A fight value at the right end of its row. */
export const ItemFightValueRight = fightValue('end')
