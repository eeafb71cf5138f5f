/*
 * Serves the guild's static tables, from war, sign-in and donations to feast, flags, grades and
 * medals, and then those for friends and chat. Many of the classes are plain lookups by one or two
 * fields. The choices lie in the fallbacks: a sign-in day, the feast's default time and a chat
 * channel each have a rule for which row is taken. The module constants are functions, and the
 * getters pass on what these return without copying it.
 */
import {
  SociatyCourageMedalGainWay,
  SociatyDinnerPrizeTableData,
  SociatyDinnerTableData,
  SociatyDinnerTimeTableData,
  SociatyDonateNumTableData,
  SociatyFlagTableData,
  SociatyGradeSubTableData,
  SociatySignInSeriesNumTableData,
  SociatyWarBossLevelTableData,
  SociatyWarGradePrizeTableData,
  SociatyWarTaskTableData,
} from '@/staticdata/guild'
import {
  ApprenticeInfoTableData,
  ChatChannelTypeTableData,
  CSVDeedFriendTableData,
} from '@/staticdata/player'
import { sumOf } from '@/utils/sumOf'
import { lastOf, mapOf, mapOfRows, rising, rowBy, rowsBy, rowsOf, spanning } from './shapes'

export class SociatyWarTaskTableDataUtils {
  static readonly getAllVec = rowsOf(SociatyWarTaskTableData)
  static readonly getSociatyWarTaskTableData = rowBy(SociatyWarTaskTableData, 'condBossDeathNum')
}

export class SociatyWarBossLevelTableDataUtils {
  static readonly getDataByIDAndLevel = rowBy(SociatyWarBossLevelTableData, 'bossID', 'bossLevel')
}

export class SociatyWarGradePrizeTableDataUtils {
  static readonly getDataByGradeLevel = rowsBy(SociatyWarGradePrizeTableData, 'grade')
}

export class SociatySignInSeriesNumTableDataUtils {
  static readonly getAllChooseFlag = rowsOf(SociatySignInSeriesNumTableData)

  /** The row of a day in a series; days outside all spans have the last one. */
  static getSiginSeriesNum(day: number): SociatySignInSeriesNumTableData | undefined {
    const rows = SociatySignInSeriesNumTableDataUtils.getAllChooseFlag()
    // The fallback serves days before the first span as well as those after the last. The result
    // is undefined just when the table has no rows.
    return spanning(rows, 'id', day) ?? lastOf(rows)
  }
}

export class SociatyDonateNumTableDataUtils {
  static readonly getDataByDonateType = rowsBy(SociatyDonateNumTableData, 'donateType')
}

const dinnerTimes = mapOf(SociatyDinnerTimeTableData, 'id')
const dinners = mapOf(SociatyDinnerTableData, 'id')
const dinnerPrizes = mapOf(SociatyDinnerPrizeTableData, 'id')

/** The feast: when it can begin, its tables and its prizes, each by id. */
export class SociatyDinnerTableDataUitls {
  static get timeMap() {
    return dinnerTimes()
  }

  static get tableMap() {
    return dinners()
  }

  static get rewardMap() {
    return dinnerPrizes()
  }

  static get defaultTime(): SociatyDinnerTimeTableData | undefined {
    // The first row marked as default wins if several are; without a marked one the result is
    // undefined, so callers have to check.
    return dinnerTimes().values.find(row => row.isDefault)
  }
}

export class SociatyFlagTableDataUtils {
  static readonly getAllChooseFlag = rowsOf(SociatyFlagTableData)
  /** From id to flag. */
  static readonly getAllChooseFlagHashMap = mapOf(SociatyFlagTableData, 'id')
}

const subGrades = rowsOf(SociatyGradeSubTableData)
const subGradesByGrade = mapOfRows(SociatyGradeSubTableData, 'grade')

export class SociatyGradeSubTableDataUtils {
  static readonly getTableDataByObject = rowBy(SociatyGradeSubTableData, 'grade', 'gradeSub')
  static readonly getVecTableDataByGrade = rowsBy(SociatyGradeSubTableData, 'grade')

  static InitializeTheTableData(): void {
    // Asks for the rows and drops them. The getters below ask for what they need themselves, so
    // they don't depend on this call having come first.
    subGrades()
  }

  /** From grade to its rows. */
  static get hashMapTableData() {
    return subGradesByGrade()
  }

  static get vecTableData(): readonly SociatyGradeSubTableData[] {
    return subGrades()
  }
}

const medalWays = rowsOf(SociatyCourageMedalGainWay)

export class SociatyCourageMedalGainWayUtils {
  static parseAll(): void {
    medalWays()
  }

  static get vecTableData(): readonly SociatyCourageMedalGainWay[] {
    return medalWays()
  }

  /** What all ways together give in a day. */
  static get allDayMedal(): number {
    // Added up afresh at each access: ways that give 10, 20 and 5 a day make 35, and an empty
    // table makes 0.
    return sumOf(medalWays(), row => row.dayMedal)
  }
}

// --- friends and chat ---

export class ApprenticeInfoTableDataUtils {
  static readonly getApprenticeInfoDataByStatus = rowsBy(ApprenticeInfoTableData, 'identity')
}

export class CSVDeedFriendTableDataUtils {
  static readonly getList = rowsOf(CSVDeedFriendTableData)

  static getReverseList(): CSVDeedFriendTableData[] {
    // toReversed builds a new array. An in-place reverse would turn round the very list that
    // getList hands out.
    return CSVDeedFriendTableDataUtils.getList().toReversed()
  }
}

/**
 * The order by id matters to getChannelTypeInfo, which decides by position when several rows would
 * do.
 */
const channels = rising(ChatChannelTypeTableData, 'id')

export class ChatChannelTypeTableDataUtils {
  /** From id to channel. */
  static readonly map = mapOf(ChatChannelTypeTableData, 'id')

  /** The row for a kind of fight, or the channel's last one for any. */
  static getChannelTypeInfo(channel: number, fightType: number): ChatChannelTypeTableData | undefined {
    const rows = channels().filter(row => row.channel === channel)
    // A row that names the fight type goes before a general one, wherever it stands. If a
    // channel's rows list [1, 3], [] and [], type 3 gets the first row and type 7 the third. When
    // each row names types and none fits, the result is undefined.
    return rows.find(row => row.fightType.includes(fightType)) ?? rows.findLast(row => !row.fightType.length)
  }
}
