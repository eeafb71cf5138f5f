import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { bossIcon } from '../monsters'
import { bosses } from '../skeletons/bosses'
import { heads } from '../skeletons/heads'

export default Object.fromEntries(
  Object.values(bosses).map(({ id, head }) => [bossIcon(id), () => icon(heads[head].icon, 160)]),
) satisfies Pictures
