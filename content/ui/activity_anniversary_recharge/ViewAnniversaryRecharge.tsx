import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { RechargeStandings } from '../theme/rechargeRanks'

/** The anniversary's ranking by what was spent. */
export const ViewAnniversaryRecharge = eventPage(
  {
    face: { colour: '#e0433f', host: 'tiger', picture: 'trophy', motif: ['birthday-cake', 'confetti-ball'] },
    title: 'event_10503',
    line: 'anni_total_recharge_rank_tip1',
    time: false,
    head: <TimeLeft label="txt_anniversary_recharge_1" />,
    help: true,
    alone: true,
  },
  <RechargeStandings />,
)
