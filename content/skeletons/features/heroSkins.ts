import { skinLooks } from '../../heroSkins'
import type { Skeletons } from '../all'
import { hero } from '../hero'

export default Object.fromEntries(
  Object.entries(skinLooks).map(([name, look]) => [name, () => hero(look)]),
) satisfies Skeletons
