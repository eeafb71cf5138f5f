import { DayGiftList } from '../theme/dayGifts'
import { eventPage, HubHost } from '../theme/events'
import { FundSale, fundPages } from '../theme/funds'

/** Bought once, it pays for each day on which the player comes. */
export const ViewLoginFund = eventPage(
  {
    face: {
      colour: '#2c9aa8',
      host: 'timekeeper',
      picture: 'alarm-clock',
      motif: ['gem-stone', 'hot-beverage'],
    },
    title: 'event_51013',
    line: 'login_fund_line',
    lineName: 'txt_line',
    controllers: { btn_state: fundPages },
    head: <FundSale height={58} />,
  },
  <>
    <HubHost hero="hen" thing="spiral-calendar" />
    <DayGiftList />
  </>,
)
