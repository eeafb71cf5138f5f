import { PTCL_T_BanPick_RoleData } from './banpk'
import { PTCL_T_ChatHero } from './chat'
import { push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'
import {
  PTCL_T_GemIndexData,
  PTCL_T_Role_FashionShow,
  PTCL_T_Role_FightData,
  PTCL_T_Role_Item_AttrLevel,
  PTCL_TAttribute,
} from './records'

// Matches.

export class PTCL_T_MatchExtraData extends struct(1378, () => ({
  cooperationVipData: map(int, PTCL_T_Match_CooperationVip),
  duleData: map(int, PTCL_T_Match_Dule),
  cooperationData: map(int, PTCL_T_Match_Cooperation),
  sociatyWarBattle: map(int, PTCL_T_Match_SociatyWarBattle),
  bossRewardOrderData: map(int, PTCL_T_Match_BossRewardOrder),
  godDemonData: map(int, PTCL_T_Match_GodDemon),
  duelMatchData: map(int, PTCL_T_Match_DuelMatch),
  mysticRealmData: map(int, PTCL_T_Match_MysticRealm),
  champiomshipMatchData: map(int, PTCL_T_Match_Championship),
})) {}

export class PTCL_T_MatchRole extends struct(1379, () => ({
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
  sociatyName: text(),
  bRobot: flag(),
  heros: map(int, PTCL_T_Match_RoleHero),
  gems: map(int, PTCL_T_GemIndexData),
  battleArray: map(int, PTCL_T_Match_RoleBattleArray),
  expressions: list(int),
  trainerData: map(int, int),
  fashionShow: map(int, PTCL_T_Role_FashionShow),
  fightSeasonData: map(int, int),
  fightPower: int64(),
  encourageNum: int(),
  fightData: one(PTCL_T_Role_FightData),
  /** Of a robot: the configuration by which the client plays it. */
  aiid: int(),
  mapSkinID: int(),
  pveFunctions: list(int),
  /** Rune to its level. */
  finalRunes: map(int, int),
})) {}

export class PTCL_T_Match_BossRewardOrder extends struct(1380, () => ({ bossID: int(), scriptID: int() })) {}

export class PTCL_T_Match_Championship extends struct(1381, () => ({
  rankVec: list(PTCL_T_Match_ChampionshipRank),
})) {}

export class PTCL_T_Match_ChampionshipRank extends struct(1382, () => ({
  roleid: int64(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  nickName: text(),
  score: int(),
})) {}

export class PTCL_T_Match_Cooperation extends struct(1383, () => ({ buffId: list(int) })) {}

export class PTCL_T_Match_CooperationVip extends struct(1384, () => ({ isUse: int() })) {}

export class PTCL_T_Match_DuelMatch extends struct(1385, () => ({ fightPower: int64(), evilId: int() })) {}

export class PTCL_T_Match_Dule extends struct(1386, () => ({ fightspeed: int() })) {}

export class PTCL_T_Match_GodDemon extends struct(1387, () => ({
  score: int(),
  teamType: int(),
  addScore: int(),
})) {}

export class PTCL_T_Match_MysticRealm extends struct(1388, () => ({
  keyID: int(),
  keyLevel: int(),
  weekBuffID: int(),
})) {}

export class PTCL_T_Match_RoleBattleArray extends struct(1389, () => ({
  arrayID: int(),
  heros: map(int, PTCL_T_Match_RoleHero),
  gems: map(int, PTCL_T_GemIndexData),
  trainerData: map(int, int),
  pveFunctions: list(int),
  finalRunes: map(int, int),
})) {}

export class PTCL_T_Match_RoleHero extends struct(1390, () => ({
  heroID: int(),
  heroUUID: int64(),
  heroLevel: int(),
  heroSkinGroupID: int(),
  attr: list(PTCL_TAttribute),
  weaponID: int(),
  weaponLevel: int(),
  /** The battle's skills for the super skills that it has put on. */
  superSkills: list(int),
  /** Equipment to its level. */
  itemHeroAttrLevelUpInfo: map(int, PTCL_T_Role_Item_AttrLevel),
})) {}

export class PTCL_T_Match_SociatyWarBattle extends struct(1391, () => ({
  bossID: int(),
  bossLevel: int(),
  bossHP: int64(),
  bossMaxHP: int64(),
})) {}

export class PTCL_T_Match_Team extends struct(1392, () => ({
  heros: map(int, PTCL_T_ChatHero),
  gems: map(int, PTCL_T_GemIndexData),
})) {}

export class PTCL_C_Match_Fight extends struct(256, () => ({
  fightType: int(),
  params: list(int),
  banPick: int(),
  arrayGroup: int(),
})) {}

export class PTCL_S_Match_Fight extends struct(818, () => ({ errorcode: int() })) {}

export class PTCL_C_Match_Cancel extends struct(253) {}
export class PTCL_S_Match_Cancel extends struct(815, () => ({ errorcode: int() })) {}

export class PTCL_C_Match_Duel_Fight extends struct(255, () => ({
  fightType: int(),
  roomID: text(),
  longRoomID: text(),
  /** 0 create or join by number, 1 join by invitation. */
  joinType: int(),
  isLive: flag(),
  params: list(int),
})) {}

export class PTCL_S_Match_Duel_Fight extends struct(817, () => ({
  errorcode: int(),
  fightType: int(),
  roomID: text(),
  longRoomID: text(),
  team: one(PTCL_T_Match_Team),
})) {}

export class PTCL_C_Match_Duel_Cancel extends struct(254, () => ({ roomID: text(), longRoomID: text() })) {}
export class PTCL_S_Match_Duel_Cancel extends struct(816, () => ({ errorcode: int() })) {}

export class PTCL_C_Match_Roguelike_Fight extends struct(257, () => ({
  /** Chapter id. */
  roguelikeID: int(),
})) {}

export class PTCL_S_Match_Roguelike_Fight extends struct(820, () => ({ errorcode: int() })) {}

export class PTCL_S_Match_Result extends struct(819, () => ({
  fightType: int(),
  /** 1 on the client, 2 through the fight server. */
  fightModule: int(),
  fightPattern: int(),
  /** 1 home, 2 away. */
  roleIdentity: int(),
  matchRoles: map(int64, PTCL_T_MatchRole),
  fightServerIp: text(),
  fightServerPort: int(),
  fightServerIpSSL: text(),
  fightServerPortSSL: int(),
  fightToken: text(),
  seedId: list(int),
  extraData: map(int64, PTCL_T_MatchExtraData),
  banpick: int(),
  arrayGroup: int(),
  params: list(int),
})) {}

export class PTCL_S_Match_BanPick extends struct(814, () => ({
  matchRoles: map(int64, PTCL_T_MatchRole),
  fightType: int(),
  fightPattern: int(),
  banpick: int(),
  params: list(int),
  roomState: int(),
  stateEndTime: int(),
  roleData: map(int64, PTCL_T_BanPick_RoleData),
})) {}

/** Error codes of the replies below. A mode may refuse with codes of its own. */
export const MatchRefusal = {
  alreadyMatched: 1,
  fightNotOver: 3,
  noMatch: 4,
  noRoom: 5,
  ownRoom: 6,
  /** The room is for another mode, or for other players. */
  otherMode: 7,
} as const

export const match = {
  /** The reply is handled by the role receiver. */
  Match_Fight: request(9000001, PTCL_C_Match_Fight, PTCL_S_Match_Fight),
  Match_Cancel: request(9000002, PTCL_C_Match_Cancel, PTCL_S_Match_Cancel),
  Match_Duel_Fight: request(9000003, PTCL_C_Match_Duel_Fight, PTCL_S_Match_Duel_Fight),
  Match_Duel_Cancel: request(9000004, PTCL_C_Match_Duel_Cancel, PTCL_S_Match_Duel_Cancel),
  Match_Roguelike_Fight: request(9000005, PTCL_C_Match_Roguelike_Fight, PTCL_S_Match_Roguelike_Fight),
  Match_Result: push(9000006, PTCL_S_Match_Result),
  Match_BanPick: push(9000007, PTCL_S_Match_BanPick),
}

export const SendMatch = sender(match)
export const RecieveMatch = receiver(match)
