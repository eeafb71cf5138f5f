import { ItemLegendOffer } from '../activity_totalday_gift/ItemLegendOffer'
import { eventPage } from '../theme/events'

/** A draw a day, and the chosen hero after seven. */
export const ViewSevenDayLegend = eventPage(
  {
    face: { colour: '#c2402f', host: 'dragon', picture: 'crown', motif: ['fire', 'crown'] },
    title: 'event_10600',
    line: ['每天抽一份好礼，七天必得传说！', 'A lucky prize a day, and a guaranteed legend after seven!'],
    lineName: 'txt_line',
    help: true,
  },
  <ItemLegendOffer name="item_offer" />,
)
