import { icon } from '../../art/icons'
import { ButtonFace, captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Uses an advertisement ticket, or buys one first. */
export const ButtonUseTicket = captionButton({
  tint: 'green',
  width: 280,
  controllers: { show_type: ['use a ticket', 'buy a ticket'] },
  sample: [
    { title: 'common_tips_ticket_btn_use' },
    { title: 'common_tips_ticket_btn_buy', pages: { show_type: 'buy a ticket' } },
  ],
  under: <ButtonFace tint="blue" show={{ show_type: 'buy a ticket' }} />,
  children: (
    <>
      <loader name="icon" width={46} height={46} src={icon('admission-tickets', 46)} on={pressed} />
      <Caption name="title" size={30} on={pressed} />
    </>
  ),
})
