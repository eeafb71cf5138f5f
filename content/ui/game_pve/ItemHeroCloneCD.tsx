import { component } from '#views'
import { Count } from '../theme/texts'
import { ProgressTower } from './ProgressTower'

/** Bar over a piece: the time until it makes a copy, and the copies left. */
export const ItemHeroCloneCD = component(
  { width: 64, height: 14 },
  <>
    <ProgressTower name="progress" pages={{ tint: 'blue' }} />
    <Count name="txt_num" sample="3" size={18} align="center" right={-14} top={-5} width={26} height={24} />
  </>,
)
