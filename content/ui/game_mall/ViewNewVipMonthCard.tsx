import { eventPage } from '../theme/events'
import { ItemMallGift } from './ItemMallGift'

/** Month cards: buy, renew, take the day's prize. */
export const ViewNewVipMonthCard = eventPage(
  {
    face: {
      colour: '#e09a1f',
      host: 'king',
      picture: 'spiral-calendar',
      motif: ['crescent-moon', 'gem-stone'],
    },
    title: 'event_10155',
    line: 'new_month_card_tips_2',
    time: false,
  },
  <list name="list_card" of={ItemMallGift} gap={12} align="center" selection="none" grow={1} sample={3} />,
)
