import { eventPage } from '../theme/events'
import { GearShelf } from '../theme/shelves'

/** Purchases of a set amount, each with a reward on top. */
export const ViewSingleRecharge = eventPage(
  {
    face: { colour: '#2fa84f', host: 'pixiu', picture: 'money-with-wings', motif: ['gem-stone', 'coin'] },
    title: 'event_51003',
    line: ['在这里充值，每一档都多送一份好礼！', 'Top up here, and claim a gift on top!'],
    lineName: 'txt_line',
    alone: true,
  },
  <GearShelf name="recharge_list" />,
)
