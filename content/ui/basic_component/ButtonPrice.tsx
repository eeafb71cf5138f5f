import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { platforms, pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Buys for money; the title is the price. */
export const ButtonPrice = captionButton({
  tint: 'green',
  controllers: { platform: platforms, state: ['locked', 'open'] },
  sample: [{ pages: { state: 'open' } }, {}],
  children: (
    <>
      <image src={icon('locked', 36)} show={{ state: 'locked' }} on={pressed} />
      <Caption name="title" size={30} sample="¥30" on={pressed} />
    </>
  ),
  under: <image fill src={face('grey')} show={{ state: 'locked' }} />,
})
