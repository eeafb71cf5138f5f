import { EventType } from '../../../src/modules/activitys/EventType'
import { eventPage, facesBy, HubHost } from '../theme/events'
import { TaskList } from '../theme/shelves'

/** Prizes for opening chests. */
export const ViewUnboxingRebate = eventPage(
  {
    ...facesBy('variant', {
      [EventType.firstChests]: {
        colour: '#2f9a8f',
        host: 'smith',
        picture: 'package',
        motif: ['old-key', 'coin'],
      },
      [EventType.chestFever]: {
        colour: '#3a68c9',
        host: 'smith',
        picture: 'toolbox',
        motif: ['key', 'gem-stone'],
      },
    }),
    titleSample: 'event_10014',
    line: ['所有宝箱都算数，巡逻箱也算！', 'All chests count,\nand patrol boxes too!'],
    lineName: 'txt_line',
  },
  <>
    <HubHost hero="dragon" thing="golden-chest" />
    <TaskList />
  </>,
)
