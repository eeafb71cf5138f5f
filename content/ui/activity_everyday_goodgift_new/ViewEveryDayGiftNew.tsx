import { ItemDayGift } from '../game_activity/ItemDayGift'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage } from '../theme/events'
import { TabList } from '../theme/lists'

/** Three weeks of gifts side by side, each with its final prize on top. */
export const ViewEveryDayGiftNew = eventPage(
  {
    face: {
      colour: '#e04a7a',
      host: 'cupid',
      picture: 'heart-with-ribbon',
      motif: ['confetti-ball', 'wrapped-gift'],
    },
    title: 'event_10142',
    line: ['天天有礼，领满五天再得大奖！', 'A gift a day,\nand a grand prize for five!'],
    lineName: 'txt_line',
    help: true,
    alone: true,
  },
  <>
    <TabList titles={['good_gift_primary', 'good_gift_middle', 'good_gift_high']} />
    <ItemDayGift name="item_final" pages={{ is_final: 'final prize' }} margin={[0, 0, 6, 0]} />
    <DayGiftList />
  </>,
)
