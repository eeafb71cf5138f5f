/*
 * Checks the table lookups against small tables written out in place. The greater part is data: a
 * case names its table, a question and the answers, and one shared test runs them all. The tests
 * after it need more, such as several tables, a set time or random draw, functions of `game` put
 * in by hand, or a result that a lookup leaves in static fields. Rows give just the columns that
 * matter; one without an activity or group is found under 0. What a test changes on `game` or
 * spies on is put back afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { clock } from '@/engine/clock'
import { ActivityExchangeGroupTableData } from '@/staticdata/activities'
import {
  ActivityBingoLuckDrawCommonPrizeTableData,
  ActivityBingoLuckDrawTotalNumPrizeTableData,
  ActivityWishingPoolTableData,
} from '@/staticdata/activityDraws'
import { ActivityRandShopLevelTableData } from '@/staticdata/activityLayers'
import {
  ActivityBattlePassLevelTableData,
  ActivityHuntingMatchPrizeTableData,
  ActivityMirrorArenaPrizeTableData,
} from '@/staticdata/activityMatches'
import {
  ActivityCoinRechargeTableData,
  ActivityRandomPrizeTableData,
  ActivityTotalDayRechargeTableData,
} from '@/staticdata/activityRecharges'
import { ActivitySignInPrizeTableData, ActivityStageTaskTableData } from '@/staticdata/activityStages'
import {
  ItemEquipForgeStarTableData,
  ItemEquipLevelTableData,
  ItemStarTableData,
} from '@/staticdata/equipment'
import { MonthSignTableData } from '@/staticdata/funds'
import { SociatyBoxTableData, SociatySignInSeriesNumTableData } from '@/staticdata/guild'
import { LoadingTipsTableData, RoleLevelTableData, TaskTableData } from '@/staticdata/home'
import { DropTableData, ItemBoxSeasonTableData, ItemBoxTableData, ItemTableData } from '@/staticdata/items'
import {
  KingsLeagueGroupRankPrizeTableData,
  RoleScoreGradeTableData,
  RoleScoreTableData,
  SeasonGradeTableData,
  SeasonScorePrizeTableData,
} from '@/staticdata/leagues'
import { CSVBattleBoneSkinTableData, ItemHeroSkinGroupTableData } from '@/staticdata/looks'
import {
  ChampionshipRewardTableData,
  CooprationActivityRoundTableData,
  FightBuyCooperationTableData,
  MatchScoreByLostNumTableData,
} from '@/staticdata/matches'
import { PatrolShowBoxTableData } from '@/staticdata/minigames'
import { CSVBattleBossData, CSVTrapData } from '@/staticdata/monsters'
import { ChatChannelTypeTableData } from '@/staticdata/player'
import { RoguelikeStagePrizeTableData, RoguelikeTableData } from '@/staticdata/pve'
import { ModifyNameNumTableData, ThemeBoxLevelTableData, VipTableData } from '@/staticdata/shop'
import {
  BattleArrayTableData,
  BattleHeroAwakenTableData,
  BattleLevelupTableData,
  BattleRuneUnionLevelTableData,
  HelperConfigTableData,
} from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { item, rows, type TableRows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { ActivityRandShopLevelTableDataUtils, ActivityStageTaskTableDataUtils } from './activities'
import {
  BattleArrayTableDataUtils,
  CSVBattleBossDataUtils,
  CSVTrapDataUtils,
  HelperConfigTableDataUtils,
} from './battle'
import { ActivityBattlePassTableDataUtils } from './battlePass'
import {
  ActivityBingoTableDataUtils,
  ActivityRandomPrizeTableDataUtils,
  ActivityWishingPoolTableDataUtils,
} from './draws'
import { DropTableDataUtils, ItemBoxTableDataUtils, ThemeBoxLevelTableDataUtils } from './drops'
import { ItemEquipForgeTableDataUtils, ItemEquipTableDataUtils } from './equipment'
import { ActivityExchangeGroupTableDataUtils } from './exchanges'
import { ActivityCoinRechargeTableDataUtils, ActivityTotalDayRechargeTableDataUtils } from './funds'
import { type GameItem, game } from './game'
import { ChatChannelTypeTableDataUtils, SociatySignInSeriesNumTableDataUtils } from './guild'
import { HeroSkinGroupTableDataUtils } from './HeroSkinGroupTableDataUtils'
import { LoadingTipsTableDataUtils, ModifyNameNumTableDataUtils, RoleLevelTableDataUtils } from './home'
import { ItemStarTableDataUtils, ItemTableDataUtils, VipTableDataUtils } from './items'
import { ChampionshipRewardTableDataUtils, KingsLeagueGroupRankPrizeTableDataUtils } from './leagues'
import { ActivityHuntingMatchPrizeTableDataUtils, ActivityMirrorArenaPrizeTableDataUtils } from './matches'
import {
  CooprationActivityRoundTableDataUtils,
  FightBuyCooperationTableDataUtils,
  PatrolTableDataUtils,
  RoguelikeTableDataUtils,
} from './pve'
import { SociatyBoxTableDataUtils } from './SociatyBoxTableDataUtils'
import {
  MatchScoreByLostNumTableDataUtils,
  RoleScoreGradeTableDataUtils,
  RoleScoreTableDataUtils,
  SeasonScorePrizeTableDataUtils,
} from './scores'
import { ActivitySignInPrizeTableDataUtils, MonthSignInTableDataUtils } from './signIn'
import { TaskTableDataUtils } from './TaskTableDataUtils'
import {
  BattleHeroAwakenTableDataUtils,
  BattleLevelupTableDataUtils,
  BattleRuneUnionLevelTableDataUtils,
  CSVBattleBoneSkinTableDataUtils,
} from './towers'

/**
 * Taken while the module loads, before a test has replaced anything. A shallow copy is enough,
 * because the tests swap whole functions of `game` and change nothing inside them.
 */
const unplugged = { ...game }
// Keeps lookups that report a missing row from filling the output, since many cases ask for one on
// purpose. `void` matters: Vitest calls a function returned from beforeEach as a cleanup, and the
// spy is itself a function.
beforeEach(() => void vi.spyOn(LogUtils, 'error').mockImplementation(() => {}))
// Two steps, because restoring mocks reaches only what was spied on, such as the error log and the
// random draw. The functions of `game` are plainly assigned, so Vitest knows nothing of them and
// the saved copy has to go back by hand. Otherwise a score or season from one test would leak into
// the next.
afterEach(() => {
  vi.restoreAllMocks()
  Object.assign(game, unplugged)
})

/** Each value asked for, with the answer it has to get. */
type Case = [
  what: string,
  table: TableRows,
  ask: (value: any) => unknown,
  answers: [value: unknown, answer: unknown][],
]

/**
 * Values that fall into a range, asked at its edges and beyond both ends. The rules differ from
 * table to table and are not to be unified: score 5 below all rows gets the last row, rename 0
 * gets none, and rune level 10 takes the row after the one it equals. Wins in the mirror arena are
 * capped at the number of rows, so 9 wins with five rows are looked up as 5, which exists in a
 * table from 1 to 5 but not in one from 0 to 4.
 */
const thresholds: Case[] = [
  [
    'a score below all rows has the last one',
    rows(RoleScoreTableData, [{ id: 10 }, { id: 100 }, { id: 300 }]),
    score => RoleScoreTableDataUtils.getRoleScoreDataByScore(score)?.id,
    [
      [5, 300],
      [10, 10],
      [99, 10],
      [100, 100],
      [5000, 300],
    ],
  ],
  [
    'a rename before all prices has none',
    rows(ModifyNameNumTableData, [{ id: 1 }, { id: 2 }, { id: 5 }]),
    rename => ModifyNameNumTableDataUtils.getTableDataByNum(rename)?.id,
    [
      [0, undefined],
      [3, 2],
      [7, 5],
    ],
  ],
  [
    'a purchase before all prices has the last one',
    rows(FightBuyCooperationTableData, [{ id: 1 }, { id: 3 }]),
    purchase => FightBuyCooperationTableDataUtils.getBuyCooperationDataByNum(purchase)?.id,
    [
      [0, 3],
      [2, 1],
      [5, 3],
    ],
  ],
  [
    'helpers go up to the first row that is too high, by rising id',
    rows(HelperConfigTableData, [
      { id: 3, heroNum: 10 },
      { id: 1, heroNum: 1 },
      { id: 2, heroNum: 5 },
    ]),
    heroes => HelperConfigTableDataUtils.getHelperDataByHeroNum(heroes)?.heroNum,
    [
      [0, undefined],
      [4, 1],
      [7, 5],
      [12, 10],
    ],
  ],
  [
    'a rune level that equals a row takes the next one',
    rows(BattleRuneUnionLevelTableData, [
      { levelUnion: 1, levelRune: 10 },
      { levelUnion: 2, levelRune: 20 },
    ]),
    level => BattleRuneUnionLevelTableDataUtils.getUnionLevelByRuneLevel(level),
    [
      [0, 0],
      [5, 1],
      [10, 2],
      [25, 0],
    ],
  ],
  [
    'ranks up to the end of a bracket',
    rows(KingsLeagueGroupRankPrizeTableData, [{ rankID: 1 }, { rankID: 3 }, { rankID: 10 }]),
    rank => KingsLeagueGroupRankPrizeTableDataUtils.getRankPrizeByGroupIdAndRank(0, rank)?.rankID,
    [
      [0, undefined],
      [undefined, 1],
      [2, 3],
      [3, 3],
      [4, 10],
      [11, undefined],
    ],
  ],
  [
    'ranks from the begin of a bracket',
    rows(ChampionshipRewardTableData, [{ ranking: 1 }, { ranking: 4 }, { ranking: 11 }]),
    rank => ChampionshipRewardTableDataUtils.getRewardByRank(0, rank)?.ranking,
    [
      [0, undefined],
      [3, 1],
      [11, 11],
      [50, 11],
    ],
  ],
  [
    'days of a series; one before its begin has the last row',
    rows(SociatySignInSeriesNumTableData, [{ id: 1 }, { id: 7 }, { id: 30 }]),
    day => SociatySignInSeriesNumTableDataUtils.getSiginSeriesNum(day)?.id,
    [
      [0, 30],
      [6, 1],
      [7, 7],
      [30, 30],
      [100, 30],
    ],
  ],
  [
    'losses match exactly, or lie behind the last row',
    rows(MatchScoreByLostNumTableData, [{ lostNum: 1 }, { lostNum: 2 }, { lostNum: 3 }]),
    losses => MatchScoreByLostNumTableDataUtils.getMatchTableDataByID(0, losses)?.lostNum,
    [
      [0, undefined],
      [2, 2],
      [10, 3],
    ],
  ],
  [
    'wishing rounds match exactly, or lie behind the last row',
    rows(ActivityWishingPoolTableData, [{ roundNum: 1 }, { roundNum: 3 }]),
    round => ActivityWishingPoolTableDataUtils.getDataByActivityIDAndRound(0, round)?.roundNum,
    [
      [0, undefined],
      [2, undefined],
      [3, 3],
      [7, 3],
    ],
  ],
  [
    'mirror arena wins count at most as high as there are rows',
    rows(
      ActivityMirrorArenaPrizeTableData,
      [1, 2, 3, 4, 5].map(winNum => ({ winNum })),
    ),
    wins => ActivityMirrorArenaPrizeTableDataUtils.getDataByIDAndWinNum(0, wins)?.winNum,
    [
      [0, 5],
      [3, 3],
      [9, 5],
    ],
  ],
  [
    'so they may lie above a table that begins at 0',
    rows(
      ActivityMirrorArenaPrizeTableData,
      [0, 1, 2, 3, 4].map(winNum => ({ winNum })),
    ),
    wins => ActivityMirrorArenaPrizeTableDataUtils.getDataByIDAndWinNum(0, wins)?.winNum,
    [
      [2, 2],
      [9, undefined],
    ],
  ],
  [
    'VIP levels',
    rows(VipTableData, [
      { id: 0, maxExp: 0 },
      { id: 1, maxExp: 100 },
      { id: 2, maxExp: 300 },
    ]),
    exp => VipTableDataUtils.getVipConfigByTotalExp(exp)?.id,
    [
      [50, 0],
      [100, 1],
      [1000, 2],
    ],
  ],
  [
    'role levels add up',
    rows(RoleLevelTableData, [
      { id: 1, maxExp: 100 },
      { id: 2, maxExp: 200 },
      { id: 3, maxExp: 300 },
    ]),
    exp => RoleLevelTableDataUtils.getRoleLevelDataByExp(exp).id,
    [
      [0, 1],
      [100, 2],
      [599, 3],
      [600, 3],
    ],
  ],
  [
    'stars',
    rows(ItemStarTableData, [
      { itemID: 1, starLevel: 2, starExp: 300 },
      { itemID: 1, starLevel: 0, starExp: 0, starNextExp: 100 },
      { itemID: 1, starLevel: 1, starExp: 100, starNextExp: 200 },
    ]),
    exp => ItemStarTableDataUtils.getEquipStarTableDataByQualityAndExp(1, exp)?.starLevel,
    [
      [99, 0],
      [100, 1],
      [5000, 2],
    ],
  ],
  [
    'training levels, at least 1',
    rows(
      BattleHeroAwakenTableData,
      [1, 5, 10].map(trainLevel => ({ heroId: 1, trainLevel })),
    ),
    level => BattleHeroAwakenTableDataUtils.getAwakenLevelByHeroIDAndTrainLevel(1, level),
    [
      [0, 1],
      [7, 5],
      [12, 10],
    ],
  ],
  [
    'prizes for recharge',
    rows(ActivityRandomPrizeTableData, [
      { prizeNum: 1 },
      { condRechargeNum: 600, prizeNum: 2 },
      { condRechargeNum: 3000, prizeNum: 3 },
    ]),
    recharge => ActivityRandomPrizeTableDataUtils.getPrizeNum(0, recharge),
    [
      [0, 1],
      [599, 1],
      [600, 2],
      [10000, 3],
    ],
  ],
]

/**
 * Which row counts among duplicates, and what 0 or an unknown value gives. Three need a closer
 * look. A boss must have a score above the one asked, so 100 in wave 1 gets the row of 200. Traps
 * start at 2 and step by 2 up to 3 before the end, so length 7 allows 2 and 4; length 10 is asked
 * twice to show that the ask between leaves no trace. An unknown task answers like one at stage 1,
 * position 0, though task positions count from 0 and stages from 1.
 */
const choices: Case[] = [
  [
    'of two rows of a round the later one counts',
    rows(CooprationActivityRoundTableData, [
      { id: 1, num: 2 },
      { id: 2, num: 2 },
    ]),
    round => CooprationActivityRoundTableDataUtils.getCoopActivityRoundTableData(0, round)?.id,
    [
      [2, 2],
      [3, undefined],
    ],
  ],
  [
    'of two sign-in rows of a day the first one',
    rows(ActivitySignInPrizeTableData, [
      { day: 2, advancedRewards: 1 },
      { day: 2, advancedRewards: 2 },
    ]),
    day => ActivitySignInPrizeTableDataUtils.getRewardData(0, day)?.advancedRewards,
    [[2, 1]],
  ],
  [
    'of two recharge days the later one, and never nothing',
    rows(ActivityTotalDayRechargeTableData, [
      { dayID: 2, dropID: 1 },
      { dayID: 2, dropID: 2 },
    ]),
    day => ActivityTotalDayRechargeTableDataUtils.getDataByDayID(0, day).dropID,
    [
      [2, 2],
      [9, 0],
    ],
  ],
  [
    'of two grades the later one, of none the last row',
    rows(RoleScoreGradeTableData, [
      { id: 0, grade: 1 },
      { id: 50, grade: 1 },
      { id: 90, grade: 2 },
    ]),
    grade => RoleScoreGradeTableDataUtils.getGradeTableDataByGrade(grade)?.id,
    [
      [1, 50],
      [7, 90],
    ],
  ],
  [
    'statue 0 is none',
    rows(SeasonScorePrizeTableData, [
      { seasonID: 1, prizeID: 4 },
      { seasonID: 1, prizeID: 5, statueID: 3 },
    ]),
    statue => SeasonScorePrizeTableDataUtils.getSeasonDataByStatueID(1, statue)?.prizeID,
    [
      [0, undefined],
      [3, 5],
    ],
  ],
  [
    'a wave without a boss gets the last row',
    rows(CSVBattleBossData, [
      { wave: 1, score: 100 },
      { wave: 1, score: 200 },
      { wave: 2, score: 100 },
    ]),
    ([wave, score]) =>
      Object.values(CSVBattleBossDataUtils.getBossDataByWaveAndScore(wave, score)!).slice(0, 2),
    [
      [
        [1, 50],
        [1, 100],
      ],
      [
        [1, 100],
        [1, 200],
      ],
      [
        [3, 0],
        [2, 100],
      ],
    ],
  ],
  [
    'one boss row a wave',
    rows(CSVBattleBossData, [
      { wave: 1, score: 100 },
      { wave: 1, score: 200 },
      { wave: 2, score: 100 },
    ]),
    score => CSVBattleBossDataUtils.getBossArrayByScore(score).map(row => [row.wave, row.score]),
    [
      [
        50,
        [
          [1, 100],
          [2, 100],
        ],
      ],
      [150, [[1, 200]]],
    ],
  ],
  [
    'trap places depend on the path, not on who asked before',
    rows(CSVTrapData, [{ id: 1, forbiddenStart: 2, forbiddenEnd: 3, interval: 2 }]),
    length => CSVTrapDataUtils.getTrapDistanceVectorByID(1, length),
    [
      [10, [2, 4, 6]],
      [7, [2, 4]],
      [10, [2, 4, 6]],
    ],
  ],
  [
    'a single array without a team serves all',
    rows(BattleArrayTableData, [
      { arrayID: 11, fightType: 7 },
      { arrayID: 12, fightType: 8, teamId: 1 },
      { arrayID: 13, fightType: 8, teamId: 2 },
      { arrayID: 14 },
    ]),
    ([type, team]) => BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(type, team)?.arrayID,
    [
      [[7, 3], 11],
      [[8, 2], 13],
      [[8, 0], undefined],
      [[0, 0], undefined],
    ],
  ],
  [
    'a look replaces a skeleton, the own one never',
    rows(CSVBattleBoneSkinTableData, [
      { heroID: 1, heroSkinGroupID: 1, boneID: 5, nowBoneID: 6 },
      { heroID: 1, heroSkinGroupID: 2, boneID: 5, nowBoneID: 7 },
    ]),
    group => CSVBattleBoneSkinTableDataUtils.getBoneBySkinAndBone(1, group, 5),
    [
      [1, 5],
      [2, 7],
      [3, 5],
    ],
  ],
  [
    'skin group 0 and missing ones are the own look',
    rows(
      ItemHeroSkinGroupTableData,
      [0, 1, 2].map(heroSkinGroupID => ({ heroID: 1, heroSkinGroupID })),
    ),
    group => HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(1, group)?.heroSkinGroupID,
    [
      [0, 1],
      [2, 2],
      [9, 1],
    ],
  ],
  [
    'quality 0 is all',
    rows(ItemTableData, [
      { id: 1, type: 2, quality: 3 },
      { id: 2, type: 2, quality: 1 },
      { id: 3, type: 1 },
    ]),
    quality => ItemTableDataUtils.getItemByTypeQulity(2, quality).map(row => row.id),
    [
      [0, [1, 2]],
      [3, [1]],
      [4, []],
    ],
  ],
  [
    'a chat channel falls back to its last row for any fight',
    rows(ChatChannelTypeTableData, [
      { id: 1 },
      { id: 2, fightType: [5, 6] },
      { id: 3 },
      { id: 4, channel: 1, fightType: [1] },
    ]),
    ([channel, fight]) => ChatChannelTypeTableDataUtils.getChannelTypeInfo(channel, fight)?.id,
    [
      [[0, 6], 2],
      [[0, 9], 3],
      [[1, 9], undefined],
    ],
  ],
  [
    'only the first exchange group of an activity counts, by rising id',
    rows(ActivityExchangeGroupTableData, [
      { groupID: 9, activityID: 1, exchangeIDs: [7] },
      { groupID: 4, activityID: 1, exchangeIDs: [5, 6] },
    ]),
    exchange => ActivityExchangeGroupTableDataUtils.getGroupId(1, exchange),
    [
      [6, 4],
      [7, 0],
    ],
  ],
  [
    'tasks of a stage: stage, position, whether the last',
    rows(ActivityStageTaskTableData, [
      { activityid: 1, groupid: 1, tasksID: [11, 12, 13], endTaskID: 13 },
      { activityid: 1, groupid: 2, tasksID: [21, 22], endTaskID: 22 },
    ]),
    task => [
      ActivityStageTaskTableDataUtils.getGroupIndexByTaskID(1, task),
      ActivityStageTaskTableDataUtils.getChildIndexByTaskID(1, task),
      ActivityStageTaskTableDataUtils.getLastChildByTaskID(1, task),
      ActivityStageTaskTableDataUtils.IsEndLastTaskID(1, task),
    ],
    [
      [22, [2, 1, true, true]],
      [13, [1, 2, true, false]],
      [12, [1, 1, false, false]],
      [99, [1, 0, false, false]],
    ],
  ],
  [
    'a bingo round without prizes has those of the last one',
    rows(ActivityBingoLuckDrawCommonPrizeTableData, [
      { round: 1, prizeID: 1 },
      { round: 2, prizeID: 2 },
    ]),
    ([activity, round]) =>
      ActivityBingoTableDataUtils.getCommonAllRewards(activity, round).map(row => row.prizeID),
    [
      [[0, 1], [1]],
      [[0, 2], [2]],
      [[0, 0], [2]],
      [[5, 1], []],
    ],
  ],
  [
    'the step with most draws, the first of equals',
    rows(ActivityBingoLuckDrawTotalNumPrizeTableData, [
      { prizeID: 1, condTotalDrawNum: 10 },
      { prizeID: 2, condTotalDrawNum: 30 },
      { prizeID: 3, condTotalDrawNum: 30 },
      { activityID: 1, prizeID: 4 },
    ]),
    activity => ActivityBingoTableDataUtils.getBingoLuckDrawMaxTotalTimes(activity)?.prizeID,
    [
      [0, 2],
      [1, undefined],
    ],
  ],
  [
    'coin offers of group 0 are in no group',
    rows(ActivityCoinRechargeTableData, [
      { positionID: 1 },
      { positionID: 2, groupID: 4 },
      { positionID: 3, groupID: 3 },
    ]),
    group => ActivityCoinRechargeTableDataUtils.getCoinRechargeTabMaxGreaID(0, group),
    [
      [0, 0],
      [4, 2],
    ],
  ],
  [
    'the top score of a hunting match',
    rows(ActivityHuntingMatchPrizeTableData, [{ maxScore: 500 }, {}, { maxScore: 800 }]),
    activity => ActivityHuntingMatchPrizeTableDataUtils.getHuntingMatchMaxScore(activity),
    [
      [0, 800],
      [1, undefined],
    ],
  ],
  [
    'levels of a pass, each with what it takes to reach it',
    rows(ActivityBattlePassLevelTableData, [
      { level: 1, maxExp: 100 },
      { level: 2, maxExp: 200 },
    ]),
    total => {
      // The lookup gives a pair: the level's row and the experience left over beyond it. `maxExp`
      // is here what it takes to reach a level from the one before, so a total of 350 pays 100 and
      // 200 and leaves 50 at level 2. A total of 50 reaches no level and is left over whole.
      const [level, exp] = ActivityBattlePassTableDataUtils.getCurrentLevelData(0, total)
      // Reduced to the level's number, so that the answers needn't spell out a whole row; below
      // the first level there is no row to read from.
      return [level?.level, exp]
    },
    [
      [50, [undefined, 50]],
      [100, [1, 0]],
      [350, [2, 50]],
    ],
  ],
  [
    'levels of a shop, each up to the next one',
    rows(ActivityRandShopLevelTableData, [{ id: 1 }, { id: 2, exp: 100 }]),
    exp => {
      // The rows above give no `expMax`; the lookup supplies it. Level 1 ends where level 2
      // begins, at 100, and the top level gets 999999999 as it has no successor. An experience of
      // exactly 100 already belongs to level 2.
      const level = ActivityRandShopLevelTableDataUtils.getShopLevelByExp(exp)
      return [level?.id, level?.expMax]
    },
    [
      [99, [1, 100]],
      [100, [2, 999999999]],
    ],
  ],
  [
    'experience that went into a piece, and that its top level takes',
    rows(
      ItemEquipLevelTableData,
      [10, 20, 40, 0].map((exp, equipLevel) => ({ equipID: 1, equipLevel, exp })),
    ),
    level => [
      ItemEquipTableDataUtils.getEquipLevelTotalExpSum(1, level),
      ItemEquipTableDataUtils.getItemHeroMaxLvExpByCurLevel(1, level, 3),
    ],
    [
      [0, [0, 70]],
      [2, [30, 40]],
      [3, [70, 0]],
    ],
  ],
  [
    'pieces of its kind that a piece took in for its stars',
    rows(ItemEquipForgeStarTableData, [
      { equipId: 1 },
      { equipId: 1, star: 1, equipCost: [item(1, 1)] },
      { equipId: 1, star: 2, equipCost: [item(1, 3)] },
    ]),
    star => ItemEquipForgeTableDataUtils.getItemEquipForgeStarSumLevel(1, star),
    [
      [0, 0],
      [1, 1],
      [2, 4],
    ],
  ],
  [
    'a patrol box hides other rewards from VIPs',
    rows(PatrolShowBoxTableData, [{ id: 1, filter: [item(7)], filter_vip: [item(8)] }]),
    ([box, isVip]) =>
      PatrolTableDataUtils.filterPatrolReward(box, [item(7), item(8)], isVip).map(({ dropID }) => dropID),
    [
      [[1, false], [8]],
      [[1, true], [7]],
      [
        [2, false],
        [7, 8],
      ],
    ],
  ],
  [
    'make-ups that are left, and the price of four from the n-th on',
    rows(MonthSignTableData, [
      { id: 1, maxRepairTimes: 3, repairCost: [item(20, 10), item(20, 20), item(20, 30)] },
    ]),
    n => [
      MonthSignInTableDataUtils.getRepairTimes(1, n),
      MonthSignInTableDataUtils.getIsRepair(1, n),
      MonthSignInTableDataUtils.getRepairDropItem(1, 0, n)?.dropNum,
    ],
    [
      [0, [3, true, undefined]],
      [1, [2, true, 10]],
      [3, [0, false, 30]],
      [7, [0, false, 30]],
    ],
  ],
]

// Vitest spreads a case over the parameters and puts its first entry into the title, which is why
// `_what` is taken but not used.
test.each([...thresholds, ...choices])('%s', (_what, table, ask, answers) => {
  // Has to come before the first question, since the lookups read whatever tables are in place
  // when they are called.
  useTables(table)
  // Compares all answers of a case at once, so that a failure shows them side by side. The
  // questions are asked in the order listed, which the trap case depends on: it repeats its first
  // length after a different one.
  expect(answers.map(([value]) => ask(value))).toEqual(answers.map(([, answer]) => answer))
})

// The first row has no score and so serves everyone below 1000. At 1000 exactly the second row is
// reached, as a threshold counts from its own value on.
test('a loading tip is one of the row that the score reaches', () => {
  useTables(
    rows(LoadingTipsTableData, [
      { tips: ['common_ensure'] },
      { score: 1000, tips: ['common_cancel', 'common_ensure'] },
    ]),
  )
  // A set draw makes the outcome repeatable. Even this tiny one selects the second of two tips, as
  // the text expected for score 1000 shows; a row with a single tip leaves no choice at all.
  vi.spyOn(clock, 'random').mockReturnValue(0.0001)
  // The method is handed to map bare. That works because it uses no `this` and takes one
  // parameter, so the index and the array that map passes along are ignored.
  expect([999, 1000].map(LoadingTipsTableDataUtils.getaRandomTipsTableData)).toEqual([
    'common_ensure',
    'common_ensure',
  ])
})

// Compares a level with the next one, for a rise, a fall and a level that has no next.
test('what one more battle level adds', () => {
  const attr = (value: number) => [{ type: 1, value }]
  // The place in the list gives the level, so 100, 150 and 50 belong to levels 1, 2 and 3.
  const levels = [100, 150, 50].map((value, i) => ({ heroId: 1, level: i + 1, attr: attr(value) }))
  // Level 5 leaves a gap at 4 on purpose: level 3 then has a later row but no next one, and
  // mustn't be compared with level 5.
  useTables(rows(BattleLevelupTableData, [...levels, { heroId: 1, level: 5 }]))
  // From level 1 to 2 the value grows by 50 and from 2 to 3 it falls by 100. The texts show a
  // hundredth of that, '+0.5' and '-1', with the plus sign written out. Level 3 finds no level 4
  // and gives an empty text.
  const texts = [1, 2, 3].map(level => BattleLevelupTableDataUtils.getHeroAddLevelUpValue(1, level, 1, 100))
  // The static field is read after all three questions, so the 0 is what stands there once level 3
  // has been asked for. The texts are collected beforehand for that reason.
  expect([texts, BattleLevelupTableDataUtils.heroAddLevelUpValue]).toEqual([['+0.5', '-1', ''], 0])
})

// Score 10 reaches the only grade, whose own statue is 5, while season 3 names statue 9 for the
// same grade. The season's statue must show in the answer without being written into the table's
// shared row.
test('a grade comes as a record of its own, with the statue of the season', () => {
  useTables(
    rows(RoleScoreGradeTableData, [{ id: 0, grade: 1, statueID: 5 }]),
    rows(SeasonGradeTableData, [{ seasonID: 3, grade: 1, statueID: 9 }]),
  )
  const grade = RoleScoreGradeTableDataUtils.getGradeTableDataByScore(10, 3)
  expect(grade?.statueID).toBe(9)
  // Asked after season 3 on purpose. Season 0 has no row of its own, so the grade keeps statue 5;
  // had the question before changed the shared row, 9 would come back here.
  expect(RoleScoreGradeTableDataUtils.getGradeTableDataByScore(10, 0)?.statueID).toBe(5)
  // Compares identity, not content: the same question a second time gives another object, so a
  // caller may hold on to one record without it being altered by a later lookup.
  expect(RoleScoreGradeTableDataUtils.getGradeTableDataByScore(10, 3)).not.toBe(grade)
})

// Drop 1 has a text as its number and ignores the score. Drop 2 starts from 5 and grows with the
// score until the addition reaches its limit.
test('shown numbers grow with the score up to their limit', () => {
  useTables(
    rows(DropTableData, [
      { id: 1, showNum: '3~5' },
      { id: 2, addition: 1, showBaseNum: 5, additionValue1: 100, additionMax: 300 },
    ]),
  )
  const shown = [0, 10000, 50000].map(score => {
    // Replaced anew in each round, so this also shows that the score is read at every question and
    // not kept from the first one.
    game.score = () => score
    return [1, 2].map(DropTableDataUtils.getDropNumByID).join(' ')
  })
  // A score of 10000 adds 100 to the base of 5. At 50000 the same rate would add 500, but
  // `additionMax` stops it at 300. The limit holds for the addition and not for the sum, hence
  // 305.
  expect(shown).toEqual(['3~5 5', '3~5 105', '3~5 305'])
})

test('a drop shows the items of its group, its own only with a number', () => {
  // Gives a drop an item to show; `more` decides whether it also has a group or a number.
  const shown = (id: number, itemId: number, more: object) => ({ id, showType: { type: 1, itemId }, ...more })
  useTables(
    rows(DropTableData, [
      shown(1, 10, { dropgroup: [2, 3, 9] }),
      shown(2, 20, { showNum: '5' }),
      shown(3, 30, { addition: 1 }),
    ]),
  )
  // Stands in for the real maker and returns just the id and count that the test reads, hence the
  // cast. It keeps the count it is given, so the answer shows which number the lookup worked out.
  game.makeItem = (id, count) => ({ baseData: { id }, count }) as GameItem
  const items = DropTableDataUtils.getVOItemListByDropId(1).map(({ baseData, count }) => [baseData.id, count])
  // The group's items come in the group's order. Drop 1 has item 10 but no number, so it doesn't
  // show it, and drop 9 has no row and is passed over. Drop 3 has a number only by its addition;
  // without a base or a value that is 0, yet the item still appears.
  expect(items).toEqual([
    [20, 5],
    [30, 0],
  ])
})

// Only box 1 is marked for seasonal drops, though box 2 has a season row as well. In seasons 4 and
// 5 box 1 asks for three of item 7.
test('a box drops by season and by what the player owns', () => {
  useTables(
    rows(ItemBoxTableData, [
      { id: 1, dropID: 100, isSeasonDrop: 1 },
      { id: 2, dropID: 200 },
    ]),
    rows(ItemBoxSeasonTableData, [
      { boxID: 1, seasonID: 4, successDropID: 104, failedDropID: 114, conditionDropItem: [item(7, 3)] },
      { boxID: 1, seasonID: 5, failedDropID: 115, conditionDropItem: [item(7, 3)] },
      { boxID: 2, seasonID: 4, successDropID: 204 },
    ]),
  )
  // The box comes last because most questions are about box 1. Season and owned count are set
  // right before the lookup, which reads both from `game`.
  const dropOf = (season: number, owned: number, box = 1) => {
    // The owned count is the same whatever item is asked for, so this checks the amount and not
    // which item is counted.
    Object.assign(game, { season: () => season, ownCount: () => owned })
    return ItemBoxTableDataUtils.getItemBoxDropID(box)
  }
  // Three owned in season 4 meet the condition and give 104; two fail it and give 114. Season 5 is
  // met but names no drop for success, so the box's own 100 comes back and not 115. Season 0 has
  // no row and gives 100 too. Box 2 stays at 200, since it isn't marked as seasonal, and the
  // unknown box 9 gives 0.
  expect([dropOf(4, 3), dropOf(4, 2), dropOf(5, 3), dropOf(0, 3), dropOf(4, 3, 2), dropOf(4, 3, 9)]).toEqual([
    104, 114, 100, 100, 200, 0,
  ])
})

test('levels of a theme box open with time', () => {
  useTables(
    rows(
      ThemeBoxLevelTableData,
      [0, 3600, 7200].map((prizeBeginTime, i) => ({ boxID: 1, boxLevel: i + 1, prizeBeginTime })),
    ),
  )
  // The clock is set in milliseconds while the question below counts in seconds: 1,000,000,000
  // here is the 1,000,000 there.
  ServerTimeControl.getInstance().updateLocalTime(1_000_000_000)
  // Each number is how many seconds ago the box began, so -1 is a box that begins one second from
  // now.
  const openAfter = [-1, 0, 5400, 7200].map(seconds =>
    ThemeBoxLevelTableDataUtils.getOpenLevelData(1, 1_000_000 - seconds),
  )
  // A level is open from its `prizeBeginTime` on, that moment included: 0 seconds open level 1 and
  // 7200 open level 3. After 5400 seconds level 2 is the last one reached. Before the begin there
  // is no level at all, not even the one that starts at 0.
  expect(openAfter.map(row => row?.boxLevel)).toEqual([undefined, 1, 2, 3])
})

// Only camp 2 has prizes. Camp 3 has none and takes those of camp 2; camp 1 has no camp before it
// and stays empty. Camp 4 isn't in the table of camps, so it borrows nothing and gets an empty
// list, not undefined.
test('a camp without prizes has those of the one before', () => {
  useTables(
    rows(RoguelikeTableData, [{ id: 1 }, { id: 2 }, { id: 3 }]),
    rows(RoguelikeStagePrizeTableData, [{ roguelikeID: 2, stage: 7 }]),
  )
  // Reduced to the stage, which is enough to tell whose prizes came back.
  const stages = (id: number) => RoguelikeTableDataUtils.getPrizeByCampId(id).map(row => row.stage)
  expect([1, 2, 3, 4].map(stages)).toEqual([[], [7], [7], []])
})

// Two grades with two boxes each, needing 10 and 20 medals in the first and 40 and 60 in the
// second. The ladder turns them into steps from the highest down, each with the medals it runs
// from and to.
test('the guild box ladder', () => {
  const box = (id: number, condGrade: number, condLevel: number, condMedal: number) => ({
    id,
    condGrade,
    condLevel,
    condMedal,
  })
  useTables(
    rows(SociatyBoxTableData, [box(1, 1, 1, 10), box(2, 1, 1, 20), box(3, 2, 2, 40), box(4, 2, 2, 60)]),
  )
  const ladder = SociatyBoxTableDataUtils.getUnionBoxTableDataByVec()
  // The steps join up from 0 to 60. Between the grades lies a gap from 20 to 40, which is halved
  // at 30: the lower half follows box 2, the upper half leads to box 3. The lowest box of each
  // grade appears twice, and `levelStart` 1 marks the step that leads up to it. In the upper
  // grade, boxes 4 and 3 share the step from 40 to 60.
  expect(
    ladder.map(({ m_tableData, levelStart, from, to }) => [m_tableData.id, levelStart, from, to]),
  ).toEqual([
    [4, 0, 40, 60],
    [3, 0, 40, 60],
    [3, 1, 30, 40],
    [2, 0, 20, 30],
    [1, 0, 10, 20],
    [1, 1, 0, 10],
  ])
  // The same array comes back on the second call, so it is shared among callers: whoever sorts or
  // changes it does so for all of them.
  expect(SociatyBoxTableDataUtils.getUnionBoxTableDataByVec()).toBe(ladder)
  // The other view of the same boxes: one list for each grade, highest grade first, and within a
  // list the highest box first. It holds plain rows without the steps in between.
  expect(
    SociatyBoxTableDataUtils.getAllUnionBoxTableDataByVec().map(list => list.map(row => row.id)),
  ).toEqual([
    [4, 3],
    [2, 1],
  ])
})

// Two separate matters on one table. Tasks 1 to 3 form the main chain, and 4 to 6 all belong to
// advertisement 8 through `finishParam1`.
test('the main tasks follow each other, even in a ring, and advertisements count what is done', () => {
  useTables(
    rows(TaskTableData, [
      { id: 1, init: true, nextTask: [2] },
      { id: 2, nextTask: [3, 9] },
      { id: 3, nextTask: [2] },
      ...[4, 5, 6].map(id => ({ id, type: 3, finishParam1: 8 })),
    ]),
  )
  // The chain begins with the successor of the `init` task, which isn't part of it itself. Task 3
  // points back to 2, so the walk has to stop at a task it has already met or it would never end.
  // Task 9 has no row and is left out.
  expect(TaskTableDataUtils.taskChain.map(task => task.id)).toEqual([2, 3])
  // Tasks 4 and 6 are done, 5 is not.
  const states: Record<number, number> = { 4: 1, 5: 0, 6: 1 }
  // Gives a task just the state that the lookup needs; without a saved state it would be
  // undefined.
  game.task = id => ({ serverData: { taskState: states[id] } })
  // The test takes no result from this call: the answer is left in static fields of the class, so
  // each call replaces the one before.
  TaskTableDataUtils.getTaskTableDataByAdvertID(8)
  // Has to follow the call, because destructuring copies the values as they are at this moment and
  // doesn't track later changes.
  const { progress_bar_value, progress_bar_max, voTask } = TaskTableDataUtils
  // Two of three tasks are done, which gives the bar its value and its end. `voTask` is the one
  // still open, recognised here by its state 0, and not simply the first of the three, whose state
  // is 1.
  expect([progress_bar_value, progress_bar_max, voTask?.serverData.taskState]).toEqual([2, 3, 0])
})
