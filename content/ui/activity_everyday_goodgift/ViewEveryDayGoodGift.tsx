import { EventType } from '../../../src/modules/activitys/EventType'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage, type Face, facesBy } from '../theme/events'

/** By client type. */
const faces: Record<string, Face> = {
  [EventType.dailyGifts]: { colour: '#46a56a', picture: 'teddy-bear', motif: ['wrapped-gift', 'balloon'] },
  [EventType.sweetWeek]: { colour: '#f0629e', picture: 'lollipop', motif: ['candy', 'sparkles'] },
  [EventType.dailyTreats]: { colour: '#f2796b', picture: 'shortcake', motif: ['strawberry', 'cherries'] },
  [EventType.dailyJewels]: { colour: '#3a8fd9', picture: 'ring', motif: ['gem-stone', 'sparkles'] },
}

/** A gift for each day of a week, and the final prize last. */
export const ViewEveryDayGoodGift = eventPage(
  {
    ...facesBy('week', faces),
    titleSample: 'event_10005',
    line: 'first_charge_tips',
    lineName: 'txt_line',
    help: true,
  },
  <DayGiftList />,
)
