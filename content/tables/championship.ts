import { ChampionshipKind } from '../../src/modules/championship/championshipKinds'
import { ChampionshipRewardTableData, ChampionshipTableData } from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { DAY_SECONDS } from '../../src/utils/localDay'
import { MOP_UP_TICKET } from '../goods/cooperation'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'

const MAIL = 821001

const days = (begin: number, length: number) => ({
  beginTime: begin * DAY_SECONDS,
  continueTime: length * DAY_SECONDS,
  continueSettlementTime: DAY_SECONDS,
})

/** In whole days. `beginTime` counts from Monday, and the two fill the week; a new player's begins when they enter. */
export const championships = rows(ChampionshipTableData, [
  { id: 861001, type: ChampionshipKind.newPlayer, ...days(0, 3) },
  { id: 861002, type: ChampionshipKind.fight, ...days(0, 2) },
  { id: 861003, type: ChampionshipKind.cooperation, ...days(3, 3) },
])

/** The tens are the kind. The ones are the strength, by which the rewards grow. */
const DIVISIONS = [11, 21, 22, 31, 32]

/** From which rank on, and its share of the winner's reward. */
const BANDS = [
  [1, 10],
  [2, 7],
  [3, 5],
  [4, 3],
  [11, 1],
]

export const rewards = rows(
  ChampionshipRewardTableData,
  DIVISIONS.flatMap(divisionID =>
    BANDS.map(([ranking, share]) => ({
      id: 100 * divisionID + ranking,
      divisionID,
      ranking,
      mailID: MAIL,
      reward: [
        diamonds(15 * share * (divisionID % 10)),
        gold(200 * share * (divisionID % 10)),
        item(MOP_UP_TICKET, Math.ceil(share / 2)),
      ],
    })),
  ),
)

export const mails = rows(MailTableData, [
  { id: MAIL, title: 'championship_mail_title', fromName: 'mail_from_keeper', msg: 'championship_mail_msg' },
])
