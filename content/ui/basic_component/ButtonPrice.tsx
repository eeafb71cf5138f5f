import { icon } from '../../art/icons'
import { ButtonFace, captionButton } from '../theme/buttons'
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
  under: <ButtonFace tint="grey" show={{ state: 'locked' }} />,
})
