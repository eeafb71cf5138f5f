/*
 * Lays out the league's seasons end to end from one starting day and gives them all the same
 * hours, teams and match prizes. Seasons refer to prize drops by id, and the drops themselves are
 * defined beside them. The prizes for final places refer to mails in the same way, with one list
 * of receivers feeding both tables. Dates are computed once, when the module loads.
 */
import { TypeActivityID } from '../../src/consts/TypeActivityID'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { GUILD_COIN } from '../../src/modules/game_union/guildKinds'
import { LEAGUE_RULES, PrizesOf } from '../../src/modules/game_union/union_forever_resound/leagueRules'
import { ActivityCommonInfoTableData } from '../../src/staticdata/activities'
import { ForeverResoundSeasonTableData } from '../../src/staticdata/guild'
import { HallOfFameTableData } from '../../src/staticdata/matches'
import { MailTableData } from '../../src/staticdata/player'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { drops } from '../drops'
import { guildPicture } from '../guild'
import { ruleSigns } from '../guildWar'
import { midnight } from '../midnight'
import { partnerChance, partners } from '../partners'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'

const coins = (count: number) => item(GUILD_COIN, count)

/** The first one is a Thursday, so that no day without matches is the Monday on which the war pauses. */
const dayAt = (number: number): number => midnight(2025, 1, 9 + number)
/** They reach into 2036. */
const SEASONS = 150
/**
 * A multiple of seven, so that every season starts on the weekday of the first. Another length
 * would shift the days without matches from season to season, and some would land on the war's
 * Monday.
 */
const DAYS = 28
/**
 * Sets both the season's arrayMaxIndex and the number of team rows, which keeps the two equal.
 */
const TEAMS = 3
/**
 * Ids of drops: seasons only name them, matchPrizes says what they give.
 */
const Prize = { win: 757001, loss: 757002, partner: 757003 } as const
const PARTNER_PERCENT = 2

export const seasons = rows(
  ForeverResoundSeasonTableData,
  Array.from({ length: SEASONS }, (_, before) => {
    // Counts days from the start of this season. The second season begins at dayAt(28), which asks
    // midnight for January 37, so midnight has to accept days beyond the end of a month.
    const day = (number: number): number => dayAt(before * DAYS + number)
    // Day 0 has no matches, fights start on day 1, the balance is on day 26 and the results show
    // on day 27. The end, day 28, is the same moment as the next season's beginning, so there is
    // no gap.
    return {
      id: before + 1,
      beginTime: day(0),
      fightTime: day(1),
      balanceTime: day(DAYS - 2),
      showTime: day(DAYS - 1),
      endTime: day(DAYS),
      matchBeginTime: 8,
      matchEndTime: 23,
      balanceBeginTime: 12,
      arrayMaxIndex: TEAMS,
      baseScore: 5,
      winScore: 20,
      winPrize: Prize.win,
      losePrize: Prize.loss,
      winCompanion: Prize.partner,
      winRate: ['100%', '100%', '25%'],
      lostRate: ['100%', '100%'],
    }
  }),
)

/**
 * The diamonds have weight 1 against 3 for an entry that gives nothing, which is one chance in
 * four. The seasons state this as the 25% in winRate, so change both together.
 */
export const matchPrizes = drops([
  { id: Prize.win, sure: [coins(15), gold(400)], pool: [{ weight: 1, gives: diamonds(10) }, { weight: 3 }] },
  { id: Prize.loss, sure: [coins(5), gold(100)] },
  partnerChance(Prize.partner, partners[3].id, PARTNER_PERCENT),
])

export const teams = rows(
  BattleArrayTableData,
  Array.from({ length: TEAMS }, (_, before) => ({
    arrayID: TypeActivityID.ID_DEFUALT_UNION_FOREVER_RUNE + before + 1,
    fightType: FightType.foreverResound,
    teamId: before + 1,
    canDown: true,
  })),
)

/**
 * The factor `times` makes a guild's prize double that of a member for the same place.
 */
const PLACES = [
  { id: PrizesOf.guilds, mailid: 857001, msg: 'union_forever_mail_guild', times: 2 },
  { id: PrizesOf.members, mailid: 857002, msg: 'union_forever_mail_member', times: 1 },
] as const

/** Down to which place, and the diamonds. */
const TIERS = [
  [1, 150],
  [2, 100],
  [3, 70],
  [10, 40],
  [100, 20],
]

/**
 * First place brings a guild 300 diamonds and 600 coins, a member 150 and 300. Tiers must stay in
 * ascending order, because the first row that reaches down to a place is the one that pays.
 */
export const placePrizes = rows(
  HallOfFameTableData,
  PLACES.flatMap(({ id, mailid, times }) =>
    TIERS.map(([num, worth]) => ({
      id,
      num,
      mailid,
      prize: [diamonds(times * worth), coins(2 * times * worth)],
    })),
  ),
)

/**
 * One mail for each kind of receiver, not for each tier, so all five tiers share its text.
 */
export const mails = rows(
  MailTableData,
  PLACES.map(({ mailid, msg }) => ({
    id: mailid,
    title: 'union_forever_mail_title' as const,
    fromName: 'union_box_keeper' as const,
    msg,
  })),
)

export const help = rows(ActivityCommonInfoTableData, [
  {
    id: LEAGUE_RULES,
    activityInfo: ['union_forever_help_season', 'union_forever_help_matches', 'union_forever_help_prizes'],
    activityIconUrl: ruleSigns.league.map(sign => guildPicture('rule', sign)),
  },
])
