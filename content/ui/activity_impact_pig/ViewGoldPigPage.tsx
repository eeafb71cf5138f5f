import { eventPage } from '../theme/events'
import { Card } from '../theme/Panel'
import { ItemGoldPig } from './ItemGoldPig'

/** The pig in the hub. */
export const ViewGoldPigPage = eventPage(
  {
    face: { colour: '#f06f9c', host: 'panda', picture: 'money-bag', motif: ['gem-stone', 'pig-nose'] },
    title: 'event_10124',
    time: false,
    line: [
      '赢得越多，存得越多，价格不变！',
      'The more you win, the more it holds. The price stays the same!',
    ],
    lineName: 'txt_line',
  },
  <Card align="center" padding={[16, 16, 26, 16]}>
    <ItemGoldPig name="item_pig" />
  </Card>,
)
