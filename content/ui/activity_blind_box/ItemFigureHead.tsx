import { grandPrize } from '../activity_lucky_star/ItemGrandPrize'

/** One of the five figures of a series. */
export const ItemFigureHead = grandPrize(0.66)
