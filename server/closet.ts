import { kept } from './roles'

/** From position to the id of the fashion that the role's figure wears there. */
export const outfitOf = kept('outfit', (): Record<number, number> => ({}))
