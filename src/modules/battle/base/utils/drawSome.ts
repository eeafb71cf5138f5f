import { chance } from '../chance'

/** Up to so many different ones, with one draw for each. */
export function drawSome<T>(
  list: readonly T[],
  count: number,
  dice: { randomMinMaxInt(min: number, max: number): number } = chance,
): T[] {
  const left = [...list]
  const drawn: T[] = []
  while (drawn.length < count && left.length)
    drawn.push(...left.splice(dice.randomMinMaxInt(0, left.length - 1), 1))
  return drawn
}
