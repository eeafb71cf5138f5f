import { flag, int, int64, map, one, struct, text } from './data/struct'
import { PTCL_T_KingsLeague_HeroMedal } from './kingsleague'
import { PTCL_T_Match_RoleHero } from './match'

// Records that several kinds of messages carry.

export class PTCL_TAttribute extends struct(1238, () => ({ type: int(), value: int() })) {}

export class PTCL_T_Activity_BlindBox_Figure extends struct(1252, () => ({
  showID: int(),
  /** Exchange code. */
  prizeKey: text(),
})) {}

export class PTCL_T_Activity_NewPlayer_Data extends struct(1279, () => ({
  dayIndex: int(1),
  /** Score prizes taken. */
  gettedPrize: map(int, flag),
})) {}

export class PTCL_T_Activity_PrizeReceiveFlag extends struct(1281, () => ({ isReceive: flag() })) {}

export class PTCL_T_Activity_StageReward_Item extends struct(1291, () => ({
  isReceive: flag(),
  rechargeNum: int(),
})) {}

export class PTCL_T_GemIndexData extends struct(1330, () => ({
  gemID: int(),
  gemUUID: int64(),
  level: int(),
  star: int(),
})) {}

export class PTCL_T_HeroIndexData extends struct(1359, () => ({
  heroID: int(),
  heroSkinGroupID: int(),
  heroLevel: int(),
  heroUUID: int64(),
})) {}

export class PTCL_T_KingsLeague_RoleMedal extends struct(1366, () => ({
  /** Medal to its record. */
  heroMedal: map(int, PTCL_T_KingsLeague_HeroMedal),
})) {}

export class PTCL_T_Reward extends struct(1443, () => ({ dropType: int(), dropID: int(), dropNum: int() })) {}

export class PTCL_T_Role_Abstract extends struct(1448, () => ({
  roleID: int64(),
  showID: text(),
  nickName: text(),
  level: int(),
  sex: int(),
  score: int(),
  maxScore: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  sociatyID: int(),
  sociatyName: text(),
  sociatyFlag: int(),
  isOnline: flag(),
  heros: map(int, PTCL_T_Match_RoleHero),
  gems: map(int, PTCL_T_GemIndexData),
  fashionShow: map(int, PTCL_T_Role_FashionShow),
  encourageNum: int(),
  fightData: one(PTCL_T_Role_FightData),
  /** Legend marks held. */
  legendarymark: int(),
  /** 1 once the speed-up was bought. */
  cooperationvip: int(),
  kingsLeague: map(int, PTCL_T_KingsLeague_RoleMedal),
})) {}

export class PTCL_T_Role_FashionIndex extends struct(1464, () => ({ fashionID: int() })) {}

export class PTCL_T_Role_Item_AttrLevel extends struct(1466, () => ({ level: int() })) {}

export class PTCL_T_RuneIndexData extends struct(1510, () => ({ itemID: int() })) {}

export class PTCL_T_Exchange_Count extends struct(1592, () => ({
  exchangeID: int(),
  totleNum: int(),
  dayNum: int(),
  weekNum: int(),
})) {}

/** One record per exchange; an entry that stands for a group holds its exchanges instead. */
export class PTCL_T_Exchange_Data extends struct(1593, () => ({
  exchangeID: int(),
  totleNum: int(),
  dayNum: int(),
  weekNum: int(),
  /** Only where the entry stands for a whole group. */
  exchanges: map(int, PTCL_T_Exchange_Count),
})) {}

export class PTCL_T_Role_FashionShow extends struct(1617, () => ({
  /** Outfit slot to its fashion. */
  fashionShowIndex: map(int, PTCL_T_Role_FashionIndex),
})) {}

export class PTCL_T_Role_FightData extends struct(1619, () => ({
  /** Fight type to its statistics. */
  typeData: map(int, PTCL_T_Role_FightTypeData),
})) {}

export class PTCL_T_Role_FightTypeData extends struct(1620, () => ({
  winNum: int(),
  lostNum: int(),
  seriesWinNum: int(),
  seriesLostNum: int(),
  maxRound: int(),
  todayMaxRound: int(),
  additionalDayNum: int(),
})) {}

/** How often a player has got their lives back in a mode's round, in each of the three ways. */
export class PTCL_T_Activity_Revivals extends struct(2701, () => ({
  paid: int(),
  byAdvert: int(),
  free: int(),
})) {}
