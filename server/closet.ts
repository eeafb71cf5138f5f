import { kept } from './kept'
import { mapOf, mapOfOne } from './wire'

/** From position to the id of the fashion that the role's figure wears there. */
export const outfitOf = kept('outfit', (): Record<number, number> => ({}))

/** An outfit as messages carry it. Lists of players take it from here: a whole profile takes a hundred times as long. */
export function figureIn(outfit: Readonly<Record<number, number>>) {
  const fashions = Object.entries(outfit).map(([at, fashionID]) => [Number(at), { fashionID }] as const)
  return mapOfOne({ fashionShowIndex: mapOf(fashions) })
}
