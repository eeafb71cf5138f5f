import { eventPage, facesBy, HubHost } from '../theme/events'
import { TaskList } from '../theme/shelves'

/** Something comes back for what the player spends. */
export const ViewRechargeRebate = eventPage(
  {
    ...facesBy('span', {
      daily: { colour: '#e0782a', host: 'fox', picture: 'money-with-wings', motif: ['coin', 'sun'] },
      total: { colour: '#dc961f', host: 'boxer', picture: 'honey-pot', motif: ['honeybee', 'sparkles'] },
    }),
    titleSample: 'event_10015',
    line: 'recharge_rebate_daily',
    lineName: 'txt_line',
    lineForMoney: true,
  },
  <>
    <HubHost hero="pill" thing="gem-stone" />
    <TaskList />
  </>,
)
