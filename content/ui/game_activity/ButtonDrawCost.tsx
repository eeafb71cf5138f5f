import { icon } from '../../art/icons'
import type { Tint } from '../../theme'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption, Lacking } from '../theme/texts'

/** Says what it does, and for `showCost` its price. */
export const namedCostButton = (tint: Tint) =>
  captionButton({
    tint,
    controllers: { show_num: ['can be paid', 'lacking'] },
    sample: [{}, { pages: { show_num: 'lacking' } }],
    children: (
      <>
        <Caption name="txt_name" size={26} sample={['全开', 'All']} on={pressed} />
        <loader name="icon" width={40} height={40} sample={icon('gem-stone', 42)} on={pressed} />
        <Caption name="title" size={28} sample="12" show={{ show_num: 'can be paid' }} on={pressed} />
        <Lacking name="txt_num_red" size={28} sample="12" show={{ show_num: 'lacking' }} on={pressed} />
      </>
    ),
  })

/** Starts a draw. */
export const ButtonDrawCost = namedCostButton('green')
