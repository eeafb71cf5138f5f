import type { Pictures } from '../../tools/building/pictures'
import { hosted } from '../art/hosts'
import { monthHosts, monthPicture } from '../months'

export default Object.fromEntries(
  monthHosts.map(([host, thing], at) => [monthPicture(at + 1), () => hosted(host, thing)]),
) satisfies Pictures
