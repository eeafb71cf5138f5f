import { eventPage } from '../theme/events'
import { ItemLegendOffer } from './ItemLegendOffer'

/** Five days of purchases for a hero of one's choice. */
export const ViewActivityTotalDayGift = eventPage(
  {
    face: { colour: '#1592b8', host: 'ox', picture: 'crown', motif: ['water-wave', 'sparkles'] },
    title: 'event_51004',
    line: ['天天有奖励，传说英雄任你选！', 'A reward every day, and the legend of your choice!'],
    lineName: 'txt_line',
    help: true,
  },
  <ItemLegendOffer name="item_offer" />,
)
