import { icon } from '../../art/icons'
import { ButtonFace, captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/**
 * Sells for money: no other button is golden. Its title is the price; where the same button also gives, it is green then.
 */
export const ButtonPrice = captionButton({
  tint: 'gold',
  controllers: { state: ['open', 'locked', 'no price'] },
  sample: [{}, { pages: { state: 'locked' } }, { title: ['领取', 'Claim'], pages: { state: 'no price' } }],
  children: (
    <>
      <image src={icon('locked', 36)} show={{ state: 'locked' }} on={pressed} />
      <Caption name="title" size={30} sample="¥30" on={pressed} />
    </>
  ),
  under: (
    <>
      <ButtonFace tint="grey" show={{ state: 'locked' }} />
      <ButtonFace tint="green" show={{ state: 'no price' }} />
    </>
  ),
})
