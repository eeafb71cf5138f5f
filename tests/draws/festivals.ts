/*
 * Describes two festival boards for the draw tests. Neither names a button for several draws, so
 * that test is skipped for them; the first has to switch to its lottery tab before `btn_play` can
 * be tapped.
 */
import { EventType } from '@/modules/activitys/EventType'
import { FEATHER } from '../../content/events/qixi'
import { SNOW_TICKET } from '../../content/passes'
import type { DrawBoard } from '../play/drawBoard'
import { tap } from '../play/steps'

export default [
  {
    clientType: EventType.winterPass,
    way: ['entrance_anniversary', 'entry_annPass'],
    page: 'ViewActivityWinterMain',
    coin: SNOW_TICKET,
    price: 1,
    prepare: game => tap(game, 'tab_lottery'),
    single: 'btn_play',
  },
  {
    clientType: EventType.qixi,
    way: ['drifting_2'],
    page: 'ViewQixiFestival',
    coin: FEATHER,
    price: 1,
    single: 'btn_bless',
  },
] satisfies DrawBoard[]
