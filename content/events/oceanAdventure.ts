import { EventType, partType } from '../../src/modules/activitys/EventType'
import { coinShop } from '../boardPrizes'
import { inTurn } from '../calendar'
import { type GameEvent, newStartNextTime } from '../gameEvent'
import { item } from '../rows'

export const OCEAN = 853100
export const SEASHELL = 76

export const seashells = (count: number) => item(SEASHELL, count)

export default [
  {
    id: OCEAN,
    kind: 'LUCKYTROUPE',
    clientType: EventType.oceanAdventure,
    when: inTurn('hub'),
    summonerLv: 9,
    hub: { icon: 'spouting-whale', order: 34 },
    rules: [
      ['tropical-fish', 'ocean_rule_climb'],
      ['game-die', 'draw_rule_even'],
      ['spouting-whale', 'ocean_rule_wish'],
      newStartNextTime,
    ],
    perWin: { prize: [seashells(1)], times: 3 },
    veteran: [seashells(60)],
    parts: [
      // The page of packs that sells its shells.
      {
        id: 853101,
        kind: 'EMPTY',
        clientType: EventType.shellPacks,
        hub: { icon: 'spiral-shell', order: 35 },
      },
      // With three wins a day, two free ones bring whoever comes daily to the wish on top, however unlucky.
      ...coinShop(853102, partType(EventType.shellPacks, 1), seashells, 2),
    ],
  },
] satisfies GameEvent[]
