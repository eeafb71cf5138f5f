import { eventPage } from '../theme/events'
import { GearShelf } from '../theme/shelves'

/** Purchases of a set amount, each with a reward on top. */
export const ViewSingleRecharge = eventPage(
  {
    face: { colour: '#2fa84f', picture: 'money-with-wings', motif: ['gem-stone', 'coin'] },
    title: 'event_51003',
    line: ['钻石照给，每一档还能再领一份好礼！', 'Get your diamonds, then claim a gift on top!'],
    alone: true,
  },
  <GearShelf name="recharge_list" />,
)
