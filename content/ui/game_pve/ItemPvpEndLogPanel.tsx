import { component } from '#views'
import { Quiet } from '../theme/texts'

/** The network's delay during the battle, for hosts that ask for it. */
export const ItemPvpEndLogPanel = component(
  {
    width: 140,
    height: 30,
    passThrough: true,
    controllers: { state_show: ['hidden', 'shown'] },
    sample: { pages: { state_show: 'shown' } },
  },
  <Quiet name="txt_ping" sample="128.50ms" fill show={{ state_show: 'shown' }} />,
)
