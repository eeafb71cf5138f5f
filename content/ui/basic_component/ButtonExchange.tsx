import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption, Lacking } from '../theme/texts'

/** Button that shows one price and turns red when it cannot be paid. */
export const ButtonExchange = captionButton({
  tint: 'blue',
  controllers: { lack: ['can be paid', 'lacking'] },
  sample: [{}, { pages: { lack: 'lacking' } }],
  children: (
    <>
      <loader name="icon" width={42} height={42} sample={icon('coin', 42)} on={pressed} />
      <Caption name="txt_enough" size={30} sample="1200" show={{ lack: 'can be paid' }} on={pressed} />
      <Lacking name="txt_lack" size={30} sample="1200" show={{ lack: 'lacking' }} on={pressed} />
    </>
  ),
})
