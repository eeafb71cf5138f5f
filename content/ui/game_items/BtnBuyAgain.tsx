import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption, Lacking } from '../theme/texts'

/** Buys the same again; the price turns red when too little is owned. */
export const BtnBuyAgain = captionButton({
  tint: 'blue',
  width: 230,
  controllers: {
    buy_again_tyoe: ['item 20', 'items 12 and 13', 'item 41', 'item 51', 'other item'],
    enough: ['can be paid', 'lacking'],
  },
  sample: [{}, { pages: { enough: 'lacking' } }],
  children: (
    <>
      <Caption text={['再来', 'Again']} on={pressed} />
      <loader name="icon" width={38} height={38} sample={icon('gem-stone', 38)} on={pressed} />
      <Caption name="txt_num" sample="120" show={{ enough: 'can be paid' }} on={pressed} />
      <Lacking name="txt_num_lack" sample="120" show={{ enough: 'lacking' }} on={pressed} />
    </>
  ),
})
