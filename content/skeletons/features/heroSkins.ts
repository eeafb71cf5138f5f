/*
 * Gives every look in `skinLooks` a skeleton under its own name, built by `piece`.
 */
import { skinLooks } from '../../heroSkins'
import type { Skeletons } from '../all'
import { piece } from '../piece'

export default Object.fromEntries(
  Object.entries(skinLooks).map(([name, look]) => [name, () => piece(look)]),
) satisfies Skeletons
