import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Pays with tickets. */
export const BtnTicketBuy = captionButton({
  tint: 'green',
  width: 260,
  children: (
    <>
      <image src={icon('admission-tickets', 46)} on={pressed} />
      <Caption name="item_need_num" size={30} sample="30" on={pressed} />
    </>
  ),
})
