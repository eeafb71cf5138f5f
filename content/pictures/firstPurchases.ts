import { SINGLE_RECHARGE_ICON } from '../../src/modules/activity_single_recharge/singleRecharge'
import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'

export default { [SINGLE_RECHARGE_ICON]: () => icon('money-with-wings', 80) } satisfies Pictures
