import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { ChampionshipRewardTableData, ChampionshipTableData } from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { MOP_UP_TICKET } from '../goods/cooperation'
import { item, rows } from '../rows'

const DAY = 86_400
const MAIL = 821001
const COOPERATION = 3

/** Every week from Monday on; `beginTime` counts from then. */
export const championships = rows(ChampionshipTableData, [
  {
    id: 821001,
    type: COOPERATION,
    beginTime: 0,
    continueTime: 6 * DAY,
    continueSettlementTime: DAY,
    mailID: MAIL,
    prize: [item(ItemId.diamond, 150)],
  },
])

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
  [1, 2].flatMap(divisionID =>
    BANDS.map(([ranking, share]) => ({
      id: 100 * divisionID + ranking,
      divisionID,
      ranking,
      mailID: MAIL,
      reward: [
        item(ItemId.diamond, 15 * share * divisionID),
        item(ItemId.gold, 200 * share * divisionID),
        item(MOP_UP_TICKET, Math.ceil(share / 2)),
      ],
    })),
  ),
)

export const mails = rows(MailTableData, [
  { id: MAIL, title: 'championship_mail_title', fromName: 'mail_from_keeper', msg: 'championship_mail_msg' },
])
