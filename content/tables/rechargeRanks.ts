import { ActivityAccumulateRechargeRankListPrizeTableData } from '../../src/staticdata/activityRecharges'
import { RankListPrizeTableData } from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { anniversaryRanking, fansRanking } from '../rechargeRanks'
import { item, rows } from '../rows'

const rankings = [fansRanking, anniversaryRanking]

const TIERS = [
  [6, gold(3000)],
  [30, stones(120)],
  [100, rainbows(120)],
  [300, item(Chest.legend)],
  [1000, diamonds(3000)],
] as const

/** The last place of each bracket. All who stand beyond the list share the last one. */
const BRACKETS = [
  [1, [item(Chest.choice, 3), diamonds(5000), rainbows(300)]],
  [10, [item(Chest.choice), diamonds(2000), rainbows(100)]],
  [100, [item(Chest.golden), diamonds(100)]],
  [101, [gold(1000)]],
] as const

export const tiers = rows(
  ActivityAccumulateRechargeRankListPrizeTableData,
  rankings.flatMap(({ id: activityID }) =>
    TIERS.map(([yuan, prize], at) => ({
      activityID,
      prizeID: at + 1,
      rechargeNum: 100 * yuan,
      prize: [prize],
    })),
  ),
)

export const rankPrizes = rows(
  RankListPrizeTableData,
  rankings.flatMap(({ id: mailid, param2: type }) =>
    Array.from({ length: 101 }, (_, at) => {
      const bracket = BRACKETS.findIndex(([last]) => at < last)
      return { type, rankid: at + 1, clientKey: bracket + 1, mailid, prize: BRACKETS[bracket][1] }
    }),
  ),
)

/** Both may end on one day. */
export const mails = rows(
  MailTableData,
  rankings.map(({ id, clientType }) => ({
    id,
    title: `event_${clientType}` as const,
    fromName: 'mail_from_keeper',
    msg: 'recharge_rank_mail',
  })),
)
