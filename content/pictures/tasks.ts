import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { taskDrawings, taskIcon } from '../tasks'

export default Object.fromEntries(
  taskDrawings.map(each => [taskIcon(each), () => icon(each, 80)]),
) satisfies Pictures
