import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import { type GameEvent, newStartNextTime } from '../gameEvent'
import { diamonds, gold } from '../prizes'
import { item } from '../rows'

export const BRAVE_TREASURE = 854100
export const VAULT_TICKET = 654001

export const tickets = (count: number) => item(VAULT_TICKET, count)

export default [
  {
    id: BRAVE_TREASURE,
    kind: 'BRAVE_TREASURE',
    clientType: EventType.braveTreasure,
    when: inTurn('hub'),
    summonerLv: 10,
    param1: 1,
    hub: { icon: 'castle', order: 44 },
    rules: [['vault-ticket', 'brave_rule_draw'], ['four-leaf-clover', 'brave_rule_luck'], newStartNextTime],
    perWin: { prize: [tickets(1)], times: 2 },
    veteran: [tickets(25)],
    parts: [
      {
        id: 854101,
        kind: 'RECHARGE',
        clientType: EventType.braveTreasurePacks,
        gears: [
          {
            id: 854101,
            name: 'event_pack_small',
            money: 600,
            times: 3,
            prize: [tickets(3), gold(500)],
          },
          {
            id: 854102,
            name: 'event_pack_middle',
            money: 1800,
            times: 3,
            prize: [tickets(10), diamonds(60)],
          },
          {
            id: 854103,
            name: 'event_pack_large',
            money: 6800,
            times: 2,
            prize: [tickets(40), diamonds(300)],
          },
          {
            id: 854104,
            name: 'item_name_654001',
            cost: [diamonds(40)],
            // Enough for the last milestone, also where no money is taken.
            times: 80,
            prize: [tickets(1)],
          },
        ],
      },
    ],
  },
] satisfies GameEvent[]
