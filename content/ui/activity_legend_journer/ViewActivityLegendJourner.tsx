import { ItemChosenHero } from '../activity_totalday_gift/ItemChosenHero'
import { eventPage } from '../theme/events'
import { ItemLegendJourner } from './ItemLegendJourner'

/** Packs for one hero, stage by stage. */
export const ViewActivityLegendJourner = eventPage(
  {
    face: { colour: '#e0902a', host: 'monkey', picture: 'compass', motif: ['world-map', 'footprints'] },
    title: 'event_51005',
    line: ['陪一位传说英雄一路成长！', 'Grow with one legend, step by step!'],
    lineName: 'txt_line',
    help: true,
  },
  <>
    <ItemChosenHero name="item_hero" />
    <list name="list_stage" of={ItemLegendJourner} stretch gap={10} selection="none" grow={1} sample={3} />
  </>,
)
