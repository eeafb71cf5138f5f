import { EventType } from '../../../src/modules/activitys/EventType'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage, type Face, facesBy } from '../theme/events'

/** By client type. */
const faces: Record<string, Face> = {
  [EventType.dailyGifts]: {
    colour: '#46a56a',
    host: 'panda',
    picture: 'teddy-bear',
    motif: ['wrapped-gift', 'balloon'],
  },
  [EventType.sweetWeek]: {
    colour: '#f0629e',
    host: 'prankster',
    picture: 'lollipop',
    motif: ['candy', 'sparkles'],
  },
  [EventType.dailyTreats]: {
    colour: '#f2796b',
    host: 'smith',
    picture: 'shortcake',
    motif: ['strawberry', 'cherries'],
  },
  [EventType.dailyJewels]: {
    colour: '#3a8fd9',
    host: 'vampire',
    picture: 'ring',
    motif: ['gem-stone', 'sparkles'],
  },
}

/** A gift for each day of a week, and the final prize last. */
export const ViewEveryDayGoodGift = eventPage(
  {
    ...facesBy('week', faces),
    titleSample: 'event_10005',
    line: ['每天一份好礼，别错过！', 'A gift waits every day!'],
    lineName: 'txt_line',
    help: true,
  },
  <DayGiftList />,
)
