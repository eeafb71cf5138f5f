import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, struct, text } from './data/struct'
import { PTCL_T_GemIndexData, PTCL_T_HeroIndexData, PTCL_T_Reward, PTCL_T_RuneIndexData } from './records'

// The king league.

export class PTCL_T_KingsLeague_Exchange extends struct(1363, () => ({
  dayNum: int(),
  weekNum: int(),
  totalNum: int(),
})) {}

export class PTCL_T_KingsLeague_HeroMedal extends struct(1364, () => ({ rank: int() })) {}

export class PTCL_T_KingsLeague_Rank extends struct(1365, () => ({
  roleID: int64(),
  nickName: text(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  sociatyName: text(),
  level: int(),
  sex: int(),
  rank: int(),
  score: int(),
  maxSeriesWinNum: int(),
})) {}

export class PTCL_C_KingsLeague_GetKingsLeagueData extends struct(235) {}

export class PTCL_S_KingsLeague_GetKingsLeagueData extends struct(796, () => ({
  /** 1 time over, 2 or 3 no data. */
  errrocode: int(),
  leagueID: int(),
  runeChg: flag(),
  seasonLevel: int(),
  roomID: int(),
  roomGroup: int(),
  winNum: int(),
  failNum: int(),
  matchNum: int(),
  resetNum: int(),
  leagueScore: int(),
  seriesWinNum: int(),
  maxSeriesWinNum: int(),
  /** Win counts already rewarded. */
  prize: map(int, int),
  runeMap: map(int, PTCL_T_RuneIndexData),
  heroMap: map(int, PTCL_T_HeroIndexData),
  /** Entry 0 holds the league gem. */
  gemMap: map(int, PTCL_T_GemIndexData),
})) {}

export class PTCL_C_KingsLeague_GetHistoryData extends struct(233) {}

export class PTCL_S_KingsLeague_GetHistoryData extends struct(794, () => ({
  errrocode: int(),
  /** Season id to the season level reached. */
  history: map(int, int),
})) {}

export class PTCL_C_KingsLeague_ReceiveWinPrize extends struct(239, () => ({ winNum: int() })) {}

export class PTCL_S_KingsLeague_ReceiveWinPrize extends struct(800, () => ({
  errrocode: int(),
  winNum: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_S_KingsLeague_SendState extends struct(802, () => ({ state: int() })) {}

export class PTCL_C_KingsLeague_GetPlayerRankInfo extends struct(236, () => ({
  page: int(),
  /** 1 zone, 2 world. */
  rankType: int(),
  findMe: flag(),
})) {}

export class PTCL_S_KingsLeague_GetPlayerRankInfo extends struct(797, () => ({
  /** 3 an empty list. */
  errrocode: int(),
  /** 1 room, 2 world. */
  rankType: int(),
  roleVec: list(PTCL_T_KingsLeague_Rank),
  page: int(),
  maxPage: int(),
  myRank: int(),
})) {}

export class PTCL_C_KingsLeague_ResetData extends struct(240) {}
export class PTCL_S_KingsLeague_ResetData extends struct(801, () => ({ errrocode: int() })) {}

export class PTCL_S_KingsLeague_LoginData extends struct(798, () => ({
  errorcode: int(),
  leagueid: int(),
  state: int(),
  /** Medal to its record. */
  heroMedal: map(int, PTCL_T_KingsLeague_HeroMedal),
})) {}

export class PTCL_C_KingsLeague_UpHero extends struct(243, () => ({
  /** Slot to hero id. */
  heroMap: map(int, int),
})) {}

export class PTCL_S_KingsLeague_UpHero extends struct(804, () => ({ errrocode: int() })) {}

export class PTCL_C_KingsLeague_OnExchangePrize extends struct(238, () => ({ exchangeID: int() })) {}

export class PTCL_S_KingsLeague_OnExchangePrize extends struct(799, () => ({
  errorcode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_KingsLeague_SyncOnExchangeData extends struct(242) {}

export class PTCL_S_KingsLeague_SyncOnExchangeData extends struct(803, () => ({
  errorcode: int(),
  /** Exchange id to its counts. */
  data: map(int, PTCL_T_KingsLeague_Exchange),
})) {}

export class PTCL_C_KingsLeague_UpLegendGem extends struct(244, () => ({
  gemMap: map(int, PTCL_T_GemIndexData),
})) {}

export class PTCL_S_KingsLeague_UpLegendGem extends struct(805, () => ({ errrocode: int() })) {}

export const kingsleague = {
  KingsLeague_GetKingsLeagueData: request(
    14000001,
    PTCL_C_KingsLeague_GetKingsLeagueData,
    PTCL_S_KingsLeague_GetKingsLeagueData,
  ),
  KingsLeague_GetHistoryData: request(
    14000002,
    PTCL_C_KingsLeague_GetHistoryData,
    PTCL_S_KingsLeague_GetHistoryData,
  ),
  KingsLeague_ReceiveWinPrize: action(
    14000003,
    PTCL_C_KingsLeague_ReceiveWinPrize,
    PTCL_S_KingsLeague_ReceiveWinPrize,
  ),
  KingsLeague_SendState: push(14000004, PTCL_S_KingsLeague_SendState),
  KingsLeague_GetPlayerRankInfo: request(
    14000005,
    PTCL_C_KingsLeague_GetPlayerRankInfo,
    PTCL_S_KingsLeague_GetPlayerRankInfo,
  ),
  KingsLeague_ResetData: action(14000006, PTCL_C_KingsLeague_ResetData, PTCL_S_KingsLeague_ResetData),
  KingsLeague_LoginData: push(14000007, PTCL_S_KingsLeague_LoginData),
  KingsLeague_UpHero: action(14000009, PTCL_C_KingsLeague_UpHero, PTCL_S_KingsLeague_UpHero),
  KingsLeague_OnExchangePrize: action(
    14000011,
    PTCL_C_KingsLeague_OnExchangePrize,
    PTCL_S_KingsLeague_OnExchangePrize,
  ),
  KingsLeague_SyncOnExchangeData: request(
    14000012,
    PTCL_C_KingsLeague_SyncOnExchangeData,
    PTCL_S_KingsLeague_SyncOnExchangeData,
  ),
  KingsLeague_UpLegendGem: action(14000013, PTCL_C_KingsLeague_UpLegendGem, PTCL_S_KingsLeague_UpLegendGem),
}

export const SendKingsLeague = sender(kingsleague)
export const RecieveKingsLeague = receiver(kingsleague)
