import type { Drop } from '../src/modules/item_datas/itemKinds'

/** The last place of each bracket, in rising order, and its prize. */
export type Brackets = readonly (readonly [last: number, prize: readonly Drop[]])[]

/** One entry for each place. Brackets are numbered from 1. */
export const placesOf = (brackets: Brackets) =>
  Array.from({ length: brackets.at(-1)![0] }, (_, before) => {
    const at = brackets.findIndex(([last]) => before < last)
    return { place: before + 1, bracket: at + 1, prize: brackets[at][1] }
  })
