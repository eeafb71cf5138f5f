import { ProgressCommon } from '../basic_component/ProgressCommon'
import { eventPage } from '../theme/events'
import { GearShelf } from '../theme/shelves'
import { Caption } from '../theme/texts'

/** The player's VIP level, and the gift of each level. */
export const ViewActivityPrivilege = eventPage(
  {
    face: { colour: '#5b3fb5', host: 'sphinx', picture: 'crown', motif: ['gem-stone', 'sparkles'] },
    title: 'event_51012',
    line: 'vip_rule',
    lineName: 'txt_line',
    lineForMoney: true,
    time: false,
    head: (
      <>
        <Caption name="txt_vip" sample="VIP 3" size={34} align={undefined} width={300} height={46} />
        <ProgressCommon name="progress_vip" forMoney width={300} pages={{ tint: 'gold' }} />
      </>
    ),
    alone: true,
  },
  <GearShelf name="list_vip" />,
)
