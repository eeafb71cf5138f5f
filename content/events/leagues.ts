import { EventType } from '../../src/modules/activitys/EventType'
import { Enum_RANKLIST_TYPE } from '../../src/modules/protocol/data/enum/activity'
import { always, inTurn } from '../calendar'
import { chests } from '../chests'
import type { GameEvent } from '../gameEvent'
import { BAN_PICK, GOLD_LEAGUE_TROPHIES, LEAGUE_COIN, THREE_TEAMS } from '../leagues'
import { diamonds, rainbows } from '../prizes'
import { item } from '../rows'
import { settings } from '../settings'

const MATCH_DAYS = 6

/** The gold league is played in these ways, in turn. */
const forms = [
  { paramVec1: [115] },
  { banpick: BAN_PICK },
  { battleArrayGroup: THREE_TEAMS },
] satisfies Partial<GameEvent>[]

export const goldLeagues = forms.map((form, at): GameEvent => {
  const rankType = Enum_RANKLIST_TYPE.RANKLIST_TYPE_ACTIVITY_GOLDENLEAGUE_1 + at
  return {
    id: 826001 + at,
    kind: 'GOLDENLEAGUE',
    clientType: 26001 + at,
    when: inTurn('league'),
    condMaxScore: 500,
    ranking: {
      type: rankType,
      best: 300,
      unit: settings.kingsleague_fight_win_base_score.value,
      lastDays: MATCH_DAYS,
      trophies: GOLD_LEAGUE_TROPHIES,
    },
    // Trophies needed, days of matches at the round's end, defeats in a row that cost points, the daily hours.
    param1: GOLD_LEAGUE_TROPHIES,
    param2: MATCH_DAYS,
    param3: 3,
    param4: 0,
    param5: 24,
    param8: rankType,
    ...form,
  }
})

const coins = (count: number) => item(LEAGUE_COIN, count)

const leagueShop: GameEvent = {
  id: 826010,
  kind: 'EXCHANGE',
  clientType: EventType.leagueShop,
  when: always,
  condMaxScore: 2000,
  veteran: [coins(600)],
  goods: [
    { id: 1, goods: item(chests.legend.id), price: coins(600), weekly: 1 },
    { id: 2, goods: rainbows(10), price: coins(120), weekly: 3 },
    { id: 3, goods: diamonds(50), price: coins(100), daily: 1 },
  ],
}

export default [...goldLeagues, leagueShop]
