import { eventPage } from '../theme/events'
import { GearShelf } from '../theme/shelves'
import { Caption } from '../theme/texts'

/** Packs of shells. */
export const ViewActivityRechargeGift = eventPage(
  {
    face: { colour: '#f08a6c', host: 'frog', picture: 'spiral-shell', motif: ['crab', 'coral'] },
    title: 'event_10906',
    line: ['备足海螺，再探海底！', 'Stock up on conches\nfor your next dive!'],
    lineName: 'txt_line',
    controllers: { isOver: ['no packs', 'packs'] },
    sample: { pages: { isOver: 'packs' } },
  },
  <>
    <GearShelf name="list_gift" />
    <Caption center text={['暂时没有礼包', 'No packs right now']} show={{ isOver: 'no packs' }} />
  </>,
)
