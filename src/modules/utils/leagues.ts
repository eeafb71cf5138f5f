/*
 * Finds prizes, levels and heroes for leagues, championships, rank lists and wins. Most methods
 * narrow a table to a league, type or activity and then pick one row, either by an exact value or
 * by the bracket that a rank falls in. Brackets come in two kinds, those that name their last rank
 * and those that name their first, and each needs its own search. Two classes go beyond tables:
 * the league's heroes are made or fetched through `game`, and the next championship depends on
 * server time.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { fromTables } from '@/staticdata/fromTables'
import {
  GoldenLeagueRewardTableData,
  KingsLeagueGroupRankPrizeTableData,
  KingsLeagueHeroGroupTableData,
  KingsLeagueHeroTableData,
  KingsLeagueSeasonLevelTableData,
  KingsLeagueTableData,
} from '@/staticdata/leagues'
import {
  ChampionshipRewardTableData,
  ChampionshipTableData,
  GroupMatchRankTableData,
  GroupMatchTaskTableData,
  RandomArenaRewardTableData,
  RankListPrizeTableData,
} from '@/staticdata/matches'
import { BossRewardOrderGroupTableData, BossRewardOrderInfoTableData } from '@/staticdata/shop'
import { type GameItem, game } from './game'
import {
  all,
  firstWith,
  grouped,
  lastOf,
  lastReached,
  listBy,
  mapOfRows,
  mapsOf,
  rowBy,
  rowsBy,
  rowsOf,
} from './shapes'

export class GoldenLeagueRewardTableDataUtils {
  static readonly getGoldLeagueRewardListByActivityID = listBy(GoldenLeagueRewardTableData, 'activityID')

  static getSingleRewardByIDAndWinNum(
    activityId: number,
    wins: number,
  ): GoldenLeagueRewardTableData['prize'] | undefined {
    const rows = GoldenLeagueRewardTableDataUtils.getGoldLeagueRewardListByActivityID(activityId)
    // The wins have to match a row exactly; a number between two rows gives no prize.
    return firstWith(rows, 'winNum', wins)?.prize
  }
}

// --- king league ---

export class KingsLeagueTableDataUtils {
  static readonly getKingsLeagueSeasonData = rowsBy(KingsLeagueTableData, 'seasonID')
}

const tier = rowsBy(KingsLeagueSeasonLevelTableData, 'dan')

export class KingsLeagueSeasonLevelTableDataUtils {
  /** From group to its levels. */
  static readonly groups = mapOfRows(KingsLeagueSeasonLevelTableData, 'group')

  /** All levels of the tier that a level belongs to. */
  static getDanLevels(level: number): readonly KingsLeagueSeasonLevelTableData[] | undefined {
    // A level leads to its row, the row to its `dan`, and that to all rows with the same one. An
    // unknown level ends at the first step with undefined, which getDanMaxNum turns into 0.
    const row = KingsLeagueSeasonLevelTableData.getData(level)
    return row && tier(row.dan)
  }

  static getDanMaxNum(level: number): number {
    return KingsLeagueSeasonLevelTableDataUtils.getDanLevels(level)?.length ?? 0
  }

  static getDataByDanAndStars(dan: number, stars: number): KingsLeagueSeasonLevelTableData | undefined {
    return firstWith(tier(dan), 'stars', stars)
  }
}

const brackets = rowsBy(KingsLeagueGroupRankPrizeTableData, 'type')

export class KingsLeagueGroupRankPrizeTableDataUtils {
  static getRankPrizeByGroupID(type = 0): readonly KingsLeagueGroupRankPrizeTableData[] | undefined {
    return brackets(type)
  }

  /** The row of a rank; each ends its bracket at its `rankID`. */
  static getRankPrizeByGroupIdAndRank(type = 0, rank = 1): KingsLeagueGroupRankPrizeTableData | undefined {
    // Takes the first bracket whose end is not below the rank, so the rows must rise by `rankID`.
    // With ends 1, 3 and 10, rank 2 gets the row of 3, rank 4 that of 10 and rank 11 none. The
    // check for a rank above 0 is needed, as 0 would otherwise fall into the first bracket.
    return rank > 0 ? brackets(type)?.find(row => row.rankID >= rank) : undefined
  }
}

const heroGroup = rowBy(KingsLeagueHeroGroupTableData, 'group')
const lentHero = rowBy(KingsLeagueHeroTableData, 'heroid')

/** Heroes that the league lends to whoever doesn't own them. */
export class KingsLeagueHeroUtils {
  static getActiveHeroArray(group: number): GameItem[] {
    // Ids that yield no hero are left out, so the list may be shorter than `limitHero` and its
    // positions don't match.
    return (heroGroup(group)?.limitHero ?? []).flatMap(id => KingsLeagueHeroUtils.getActiveHeroById(id) ?? [])
  }

  static getLentLevel(id: number): number {
    return lentHero(id)?.level ?? 0
  }

  /** The player's own hero, or one as the table lends it. */
  static getActiveHeroById(id: number): GameItem | undefined {
    const row = lentHero(id)
    // A hero outside the league's table is never looked up among the player's own, so `own` is
    // then undefined and goes out as the answer even if the player has that hero.
    const own = row && game.ownItem(id)
    if (!row || own) return own
    const lent = game.makeItem(id)
    if (!lent) return undefined
    // Level and skin of the row go only onto the item just made. The player's own hero has been
    // returned above with the level it has.
    lent.serverData.level = row.level
    lent.m_heroSkinGroupId = row.heroSkinGroupID
    return lent
  }
}

// --- championship ---

const NEW_PLAYER = 1
/**
 * Sorted once by begin on a copy of the rows. Both methods below filter this list, which keeps its
 * order.
 */
const championships = fromTables(() =>
  all(ChampionshipTableData).toSorted((a, b) => a.beginTime - b.beginTime),
)

export class ChampionshipTableDataUtils {
  /** All but those for new players, by their begin. */
  static getAllData(): ChampionshipTableData[] {
    return championships().filter(row => row.type !== NEW_PLAYER)
  }

  /** The player's next championship; 0 without one. */
  static getNextId(): number {
    const isNew = game.championshipType() === NEW_PLAYER
    // New players get only rows of their own type, and the others get all but those: both sides of
    // the comparison must agree.
    const open = championships().filter(row => (row.type === NEW_PLAYER) === isNew)
    const server = ServerTimeControl.getInstance()
    // The list rises by begin, so the first with seconds left is the nearest. One that has already
    // begun is passed over.
    return open.find(row => server.getChampionShipLeftSecond(row.beginTime) > 0)?.id ?? 0
  }
}

export class ChampionshipRewardTableDataUtils {
  static readonly getRewardList = rowsBy(ChampionshipRewardTableData, 'divisionID')

  /** The row of a rank; each begins its bracket at its `ranking`. */
  static getRewardByRank(division: number, rank: number): ChampionshipRewardTableData | undefined {
    // Goes the opposite way to the king league's search: the last begin that the rank reaches.
    // With begins 1, 4 and 11, rank 3 gets the row of 1, rank 50 that of 11 and rank 0 none.
    return lastReached(ChampionshipRewardTableDataUtils.getRewardList(division), 'ranking', rank)
  }
}

// --- rank lists and wins ---

export class GroupMatchRankTableDataUtils {
  /** A group's rows by index. */
  static readonly getHashMap = mapsOf(GroupMatchRankTableData, 'groupID', 'index')

  static getRankAwardsByIndex(group: number, index: number): readonly GroupMatchRankTableData[] | undefined {
    return GroupMatchRankTableDataUtils.getHashMap(group)?.getObj(index)
  }
}

export class GroupMatchTaskTableDataUtils {
  static readonly getGroupMatchTaskByGroupID = rowsBy(GroupMatchTaskTableData, 'groupID')
}

export class RandomArenaRewardTableDataUtils {
  static readonly getData = rowBy(RandomArenaRewardTableData, 'activityID', 'num')
  static readonly getList = rowsBy(RandomArenaRewardTableData, 'activityID')

  static getMaxWinNum(activityId: number): number {
    // Takes the last row as the highest without comparing, so an activity's rows must rise by
    // `num`.
    return lastOf(RandomArenaRewardTableDataUtils.getList(activityId))?.num ?? 0
  }
}

const ranksOf = rowsBy(RankListPrizeTableData, 'type')

export class RankListPrizeTableDataUtils {
  static readonly getRankPrizeListByTypeAndKey = listBy(RankListPrizeTableData, 'type', 'clientKey')

  /** A rank list's rows by bracket, in rising order. */
  static getRankPrizeListByType(
    type: number,
  ): Readonly<Record<string, RankListPrizeTableData[]>> | undefined {
    const rows = ranksOf(type)
    // An unknown type stays undefined and doesn't become an empty record.
    return rows && grouped(rows, row => row.clientKey)
  }

  static getRnkData(type: number, rankId: number): RankListPrizeTableData | undefined {
    // Matches `rankid` exactly and searches no bracket, unlike the lookups by rank above.
    return firstWith(ranksOf(type), 'rankid', rankId)
  }
}

export class BossRewardOrderInfoTableDataUtils {
  static readonly getOrderInfoList = rowsBy(BossRewardOrderInfoTableData, 'groupID')
}

export class BossRewardOrderGroupTableDataUtils {
  static readonly getAllDataArray = rowsOf(BossRewardOrderGroupTableData)
}
