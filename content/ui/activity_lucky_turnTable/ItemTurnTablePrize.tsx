import { component } from '#views'
import { icon } from '../../art/icons'
import { Burst, burst } from '../theme/drawBoards'
import { Count } from '../theme/texts'

/** What a sector brings. */
export const ItemTurnTablePrize = component(
  {
    width: 84,
    height: 84,
    transitions: {
      win: [
        ...burst,
        { child: 'loader_icon', property: 'scale', ms: 450, from: [1.6, 1.6], to: [1, 1], ease: 'backOut' },
      ],
    },
  },
  <>
    <Burst />
    <loader name="loader_icon" center="x" top={2} width={62} height={62} sample={icon('gem-stone', 62)} />
    <Count name="txt_num" sample="x300" align="center" left={0} right={0} bottom={0} height={28} />
  </>,
)
