import { EventType } from '@/modules/activitys/EventType'
import { GUESS_TICKET } from '../../content/events/matchGuess'
import { item } from '../../content/rows'
import type { EventLife } from '../play/eventLife'
import { tap } from '../play/steps'

export default [
  {
    clientType: EventType.matchGuess,
    way: ['entrance_matchGuess', 'btn_stake'],
    page: 'ViewActivityMatchGuess',
    act: game => tap(game, 'panel_stage > click'),
    pays: item(GUESS_TICKET, 50),
    isDaily: true,
  },
] satisfies EventLife[]
