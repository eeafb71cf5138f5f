import { fightValue } from './ItemFightValue'

/** A fight value that begins where its place does. */
export const ItemFightValueLeft = fightValue('start')
