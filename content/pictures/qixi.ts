import { QIXI_ICON } from '../../src/modules/activity_qixi_festival/qixiIcon'
import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'

export default { [QIXI_ICON]: () => icon('sparkling-heart', 84) } satisfies Pictures
