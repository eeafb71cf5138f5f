import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption, Lacking } from '../theme/texts'

/** Button with a price; the number turns red when too little is owned. */
export const ButtonCost = captionButton({
  tint: 'blue',
  controllers: { show_num: ['can be paid', 'lacking'] },
  sample: [{}, { pages: { show_num: 'lacking' } }],
  children: (
    <>
      <loader name="icon" width={42} height={42} sample={icon('gem-stone', 42)} on={pressed} />
      <Caption name="title" size={30} sample="120" show={{ show_num: 'can be paid' }} on={pressed} />
      <Lacking name="txt_num_red" size={30} sample="120" show={{ show_num: 'lacking' }} on={pressed} />
    </>
  ),
})
