import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { GoldenLeagueRewardTableData, GoldenLeagueTableData } from '../../src/staticdata/leagues'
import { BanPickTableData, RankListPrizeTableData } from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { chests } from '../chests'
import { goldLeagues } from '../events/leagues'
import { BAN_PICK, LEAGUE_COIN, LeagueMail } from '../leagues'
import { gold, rainbows } from '../prizes'
import { item, rows } from '../rows'

const LADDER = [
  [1, gold(1000)],
  [3, item(ItemId.diamond, 30)],
  [5, rainbows(5)],
  [7, item(LEAGUE_COIN, 100)],
  [9, item(ItemId.diamond, 100)],
  [12, item(chests.magic.id)],
] as const

/** The last place of each bracket, and its diamonds. */
const BRACKETS = [
  [1, 800],
  [2, 600],
  [3, 400],
  [10, 200],
  [30, 100],
  [100, 40],
]

export const leagues = rows(
  GoldenLeagueTableData,
  goldLeagues.map(({ id }) => ({
    id,
    dayMaxFailNum: 3,
    dayMaxMatchNum: 15,
    continuoueFailNum: 3,
    dayPrize: [item(ItemId.diamond, 20), gold(500)],
  })),
)

export const ladders = rows(
  GoldenLeagueRewardTableData,
  goldLeagues.flatMap(({ id }) =>
    LADDER.map(([winNum, prize]) => ({ activityID: id, winNum, prize: [prize] })),
  ),
)

export const rankPrizes = rows(
  RankListPrizeTableData,
  goldLeagues.flatMap(({ param8: type }) =>
    Array.from({ length: 100 }, (_, at) => {
      const bracket = BRACKETS.findIndex(([last]) => at < last)
      const diamonds = BRACKETS[bracket][1]
      const prize = [item(ItemId.diamond, diamonds), item(LEAGUE_COIN, diamonds / 2), gold(diamonds * 20)]
      return { type, rankid: at + 1, clientKey: bracket + 1, mailid: LeagueMail.goldRank, prize }
    }),
  ),
)

export const banPicks = rows(BanPickTableData, [{ id: BAN_PICK, banpick: 1, banCount: 1, pickCount: 5 }])

export const mails = rows(MailTableData, [
  {
    id: LeagueMail.goldRank,
    title: 'goldLeague_name',
    fromName: 'mail_from_keeper',
    msg: 'goldLeague_mail_rank',
  },
])
