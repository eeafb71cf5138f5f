import { ButtonPrice } from '../basic_component/ButtonPrice'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'

/** Bought once, it pays for each day on which the player comes. */
export const ViewLoginFund = eventPage(
  {
    face: { colour: '#2c9aa8', picture: 'alarm-clock', motif: ['gem-stone', 'hot-beverage'] },
    title: 'event_51013',
    line: 'login_fund_line',
    lineName: 'txt_line',
    controllers: { btn_state: ['on sale', 'bought'] },
  },
  <>
    <DayGiftList />
    <Foot show={{ btn_state: 'on sale' }}>
      <ButtonPrice name="btn_buy" forMoney width={300} sample={{ title: '¥12' }} />
    </Foot>
  </>,
)
