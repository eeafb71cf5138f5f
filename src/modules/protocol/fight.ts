import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, maybe, one, real, struct, text } from './data/struct'
import { PTCL_T_MatchExtraData, PTCL_T_MatchRole } from './match'
import { PTCL_T_Reward, PTCL_T_Role_Abstract, PTCL_TAttribute } from './records'

// Battles: messages of the fight server, and the logic server's settlement.

export class PTCL_TDropBlood extends struct(1246, () => ({
  dropBlood: int(),
  dropShield: int(),
  maxBlood: int(),
  maxShield: int(),
  monsterType: int(),
})) {}

export class PTCL_T_Fight_BattleReport extends struct(1302, () => ({
  fightRoleInfo: map(int64, PTCL_T_Fight_Report_Role),
  isWin: flag(),
  fightType: int(),
  fightModule: int(),
  giveupVsRobot: int(),
  params: list(int),
  fightTime: int(),
})) {}

export class PTCL_T_Fight_Effect_Struct extends struct(1305, () => ({
  /** 1 bone animation, 2 interface effect. */
  effectType: int(),
  effectID: int(),
  /** 1 tower position, 2 distance along the path. */
  targetType: int(),
  monsterDistance: real(),
  towerPosition: int(),
  uiEffectType: int(),
  uiEffectData: int(),
  roleIdentity: int(),
})) {}

export class PTCL_T_Fight_Monster_Info_Struct extends struct(1310, () => ({
  id: int(),
  hp: int(),
  sp: int(),
  type: int(),
  distance: real(),
  roleIdentity: int(1),
  /** Times 10^10. */
  finalReduce: int64(),
  resistDamageChange: real(),
  resistCritrate: real(),
  resistCritDamage: real(),
  resistElementFire: real(),
  resistElementIce: real(),
  resistElementEarth: real(),
  resistElementLight: real(),
  resistElementDark: real(),
  resistSpeed: real(),
  shieldReduce: real(),
  shield: int(),
  hpMax: int(),
  shieldMax: int(),
})) {}

export class PTCL_T_Fight_Report_Role extends struct(1314, () => ({
  roleID: int64(),
  round: int(),
  roleAbstract: one(PTCL_T_MatchRole),
  lastMonsterTime: int(),
  maxSp: int(),
  cumulativeSp: int(),
  heros: map(int64, PTCL_T_Fight_Report_RoleHeroDetail),
  gems: map(int64, PTCL_T_Fight_Report_RoleGem),
  typeMonster: map(int, PTCL_T_Fight_Report_RoleMonster),
  sociatyWarBoss: map(int, PTCL_T_Fight_Report_RoleSociatyWarBoss),
  godDemon: map(int, PTCL_T_Fight_Report_RoleGodDemon),
})) {}

export class PTCL_T_Fight_Report_RoleGem extends struct(1315, () => ({
  gemID: int(),
  gemLevel: int(),
  gemStar: int(),
})) {}

export class PTCL_T_Fight_Report_RoleGodDemon extends struct(1316, () => ({
  score: int(),
  teamType: int(),
})) {}

export class PTCL_T_Fight_Report_RoleHeroBuild extends struct(1317, () => ({
  buildNum: int(),
  mixNum: int(),
})) {}

export class PTCL_T_Fight_Report_RoleHeroDetail extends struct(1318, () => ({
  heroID: int(),
  maxFightLevel: int(1),
  mixLevel: map(int, PTCL_T_Fight_Report_RoleHeroBuild),
  damageTotal: int64(),
  heroSkinGroupID: int(),
})) {}

export class PTCL_T_Fight_Report_RoleMonster extends struct(1319, () => ({ deathNum: int() })) {}

export class PTCL_T_Fight_Report_RoleSociatyWarBoss extends struct(1320, () => ({
  bossID: int(),
  decHP: int64(),
  totalDecHP: int64(),
})) {}

export class PTCL_T_Fight_SP_Struct extends struct(1321, () => ({
  sp: int(),
  spChange: int(),
  type: int(),
  spChangeType: int(),
})) {}

export class PTCL_T_Fight_TowerDetailInfo extends struct(1322, () => ({
  attrTotalMap: map(int, int64),
  attrBaseMap: map(int, int64),
  attrTableMap: map(int, int64),
  trainDataString: text(),
  mixDataString: text(),
  levelUpDataString: text(),
  extDataString: text(),
})) {}

export class PTCL_T_Mix_Tower_Struct extends struct(1393, () => ({
  sourcePosIndex: int(),
  targetPosIndex: int(),
  heroID: int(),
  levelUpLevel: int(),
  mixLevel: int(),
  seedId: int(),
  extData: maybe(PTCL_T_Tower_Build_Extra_Struct),
})) {}

export class PTCL_T_Monster_Blood_Current extends struct(1394, () => ({
  /** Monster gid to its blood. */
  monsterBlood: map(int, PTCL_T_Monster_Blood_Value),
})) {}

export class PTCL_T_Monster_Blood_Struct extends struct(1395, () => ({
  /** Monster gid to its loss. */
  monsterBlood: map(int, PTCL_TDropBlood),
})) {}

export class PTCL_T_Monster_Blood_Value extends struct(1396, () => ({
  curBlood: int(),
  maxBlood: int(),
  curShield: int(),
  maxShield: int(),
})) {}

export class PTCL_T_Notice_Other_Effect_Struct extends struct(1408, () => ({
  type: int(),
  paramIntVec: list(int),
  buffVec: list(int),
  towerData: one(PTCL_T_Reconnect_Role_Tower_Struct),
})) {}

export class PTCL_T_Player_Monster_Blood_Struct extends struct(1413, () => ({
  /** Monster owner. */
  monsterBlood: map(int64, PTCL_T_Monster_Blood_Struct),
})) {}

export class PTCL_T_Random_Tower_Struct extends struct(1420, () => ({
  heroID: int(),
  posIndex: int(),
  levelUpLevel: int(),
  /** Merge level. */
  minLevel: int(),
  seedId: int(),
  /** 1 home, 2 away. */
  roleIdentity: int(),
  isFree: flag(),
  extData: maybe(PTCL_T_Tower_Build_Extra_Struct),
})) {}

export class PTCL_T_Reconnect_Buff_Struct extends struct(1424, () => ({
  buffID: int(),
  /** Milliseconds left. */
  lifetime: int(),
  /** 0: the giver has left the board. */
  sourceGid: int(),
  towerData: one(PTCL_T_Reconnect_Role_Tower_Struct),
  /** Of a value that was fixed as the buff was given; 0: it is read anew. */
  value: real(),
})) {}

export class PTCL_T_Reconnect_Monster_ID_Struct extends struct(1429, () => ({
  hostMonsterID: int(),
  guestMonsterID: int(),
  hostBossID: int(),
  guestBossID: int(),
  hostKillSummmonID: int(),
  guestKillSummmonID: int(),
  hostBossSummonID: int(),
  guestBossSummonID: int(),
  hostSeaMonsterSummonID: int(),
  guestSeaMonsterSummonID: int(),
  hostMythicMonsterSummonID: int(),
  guestMythicMonsterSummonID: int(),
  hostSkillCdMonsterSummonID: int(),
  guestSkillCdMonsterSummonID: int(),
  hostSkillKillMonsterSummonID: int(),
  guestSkillKillMonsterSummonID: int(),
})) {}

export class PTCL_T_Reconnect_Monster_Info_Struct extends struct(1430, () => ({
  id: int(),
  gid: int(),
  sp: int(),
  speed: real(),
  physicalReduce: real(),
  magicReduce: real(),
  finalReduce: int64(),
  roleIdentity: int(),
  distance: real(),
  hitNums: int(),
  blood: one(PTCL_T_Reconnect_Property_Struct),
  buffVector: list(PTCL_T_Reconnect_Buff_Struct),
  buffOneTimeVec: list(int),
  skillVector: list(PTCL_T_Reconnect_Skill_Struct),
  roleID: int64(),
  attackLv: int(),
  releasedSkill: list(int),
})) {}

export class PTCL_T_Reconnect_Property_Struct extends struct(1436, () => ({
  hp: int(),
  hpMax: int(),
  shield: int(),
  shieldMax: int(),
  resistDamageChange: real(),
  resistCritrate: real(),
  resistCritDamage: real(),
  resistElementFire: real(),
  resistElementIce: real(),
  resistElementEarth: real(),
  resistElementLight: real(),
  resistElementDark: real(),
  resistSpeed: real(),
  shieldReduce: real(),
})) {}

export class PTCL_T_Reconnect_Role_Tower_Struct extends struct(1437, () => ({
  heroID: int(),
  roleIdentity: int(),
  posIndex: int(),
  levelUpLevel: int(),
  mixLevel: int(),
})) {}

export class PTCL_T_Reconnect_Skill_Struct extends struct(1441, () => ({
  skillID: int(),
  cdtime: int(),
  enable: flag(),
})) {}

export class PTCL_T_SceneInfo extends struct(1511, () => ({
  /** 3 monster phase, 4 boss phase. */
  battleState: int(),
  sceneTime: int(),
  wave: int(),
  waveTimelineIndex: int(),
  waveTimelineIndexPassTime: int(),
  bossIDIndex: int(),
  refreshWave: int(),
  positionBuffVec: list(PTCL_T_Scene_PositionBuff),
  extAttributeVec: list(PTCL_T_Scene_ExtAttribute),
  towerInfo: list(PTCL_T_Scene_Tower),
  monsters: list(PTCL_T_Reconnect_Monster_Info_Struct),
  monsterIds: one(PTCL_T_Reconnect_Monster_ID_Struct),
  summonMonsters: list(PTCL_T_Fight_Monster_Info_Struct),
  playerInfo: list(PTCL_T_Scene_Player),
  trapInfo: list(PTCL_T_Scene_Trap),
  duelMatchInfo: one(PTCL_T_Scene_DuelMatch),
  reportData: one(PTCL_T_Fight_BattleReport),
})) {}

export class PTCL_T_Scene_DuelMatch extends struct(1512, () => ({
  duelMatchAnger: int(),
  duelMatchLv: int(),
  duelMatchInfoBuffs: list(PTCL_T_Reconnect_Buff_Struct),
})) {}

export class PTCL_T_Scene_ExtAttribute extends struct(1513, () => ({
  roleIdentity: int(),
  heroID: int(),
  attr: list(PTCL_TAttribute),
})) {}

export class PTCL_T_Scene_ExtendData extends struct(1514, () => ({ paramInt: int(), counts: list(int) })) {}

export class PTCL_T_Scene_Hero extends struct(1545, () => ({
  heroID: int(),
  /** What its badge shows, in ten thousandths. */
  badgeValue: int(),
  /** The skills of the deck's hero, not of its towers. */
  skillVector: list(PTCL_T_Reconnect_Skill_Struct),
})) {}

export class PTCL_T_Scene_Player extends struct(1515, () => ({
  roleIdentity: int(),
  blood: int(),
  sp: int(),
  buildNum: int(),
  /** Hero to its level. */
  heroLevels: map(int, int),
  /** What skill effects have counted for the camp, and by hero its merges. */
  counts: list(int),
  heroMerges: map(int, int),
  trainerSkills: list(PTCL_T_Scene_TrainerSkill),
  trainerBuffs: list(PTCL_T_Reconnect_Buff_Struct),
  /** Its cooldown, its uses, and the most that it has. */
  playerSkill: list(int),
  playerSkillBuffs: list(PTCL_T_Reconnect_Buff_Struct),
  /** Mythic plus: its skill's cooldown and chosen effect, then the states of its summon tasks. */
  mythicPlus: list(int),
  heroes: list(PTCL_T_Scene_Hero),
  // What lies on its squares.
  rune: list(PTCL_T_Scene_Token),
  gourds: list(PTCL_T_Scene_Token),
  marks: list(PTCL_T_Scene_Token),
})) {}

export class PTCL_T_Scene_PositionBuff extends struct(1516, () => ({
  roleIdentity: int(),
  posIndex: int(),
  buffVector: list(PTCL_T_Reconnect_Buff_Struct),
})) {}

export class PTCL_T_Scene_Token extends struct(1546, () => ({
  position: int(),
  boneID: int(),
  /** Of a mark: the hero family whose square it is, from 0. */
  family: int(),
})) {}

export class PTCL_T_Scene_Tower extends struct(1517, () => ({
  roleIdentity: int(),
  heroID: int(),
  posIndex: int(),
  lockState: int(),
  levelUpLevel: int(),
  mixLevel: int(),
  extendData: one(PTCL_T_Scene_ExtendData),
  skillVector: list(PTCL_T_Reconnect_Skill_Struct),
  buffVector: list(PTCL_T_Reconnect_Buff_Struct),
})) {}

export class PTCL_T_Scene_TrainerSkill extends struct(1518, () => ({
  skillID: int(),
  cdTime: int(),
  useNum: int(),
  cdTimeClip: int(),
})) {}

export class PTCL_T_Scene_Trap extends struct(1519, () => ({
  id: int(),
  gid: int(),
  roleIdentity: int(),
  distance: real(),
  lifetime: int(),
  /** Who has laid it. */
  towerData: one(PTCL_T_Reconnect_Role_Tower_Struct),
})) {}

export class PTCL_T_Tower_Build_Extra_Struct extends struct(1581, () => ({
  /** 0 to 8. */
  action: int(),
  param1: int(),
  param2: int(),
  buffInfo: maybe(PTCL_T_Reconnect_Buff_Struct),
})) {}

export class PTCL_T_Tower_State_Struct extends struct(1582, () => ({ state: int(), roleIdentity: int(1) })) {}

export class PTCL_T_FightBalance_Battle extends struct(1594, () => ({
  winner: one(PTCL_T_FightBalance_Winner),
  loster: one(PTCL_T_FightBalance_Loser),
})) {}

export class PTCL_T_FightBalance_ExtraData extends struct(1595, () => ({ kingsLeagueScore: int() })) {}

export class PTCL_T_FightBalance_ForeverResound extends struct(1596, () => ({
  winner: one(PTCL_T_FightBalance_ForeverSide),
  loser: one(PTCL_T_FightBalance_ForeverSide),
})) {}

export class PTCL_T_FightBalance_ForeverSide extends struct(1597, () => ({
  prize: list(PTCL_T_Reward),
  score: int(),
  addScore: int(),
})) {}

export class PTCL_T_FightBalance_GodDemon extends struct(1598, () => ({
  winner: one(PTCL_T_FightBalance_GodDemonSide),
  loser: one(PTCL_T_FightBalance_GodDemonSide),
})) {}

export class PTCL_T_FightBalance_GodDemonSide extends struct(1599, () => ({
  score: int(),
  addType: int(),
  addScore: int(),
  totalScore: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_FightBalance_KingsLeague extends struct(1600, () => ({
  /** Role id to its streak. */
  seriesWinNum: map(int64, int),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_FightBalance_Loser extends struct(1601, () => ({
  lostDec: list(PTCL_T_Reward),
  /** Experience, and what festivals give for a defeat, too. */
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_FightBalance_Prize extends struct(1602, () => ({ prize: list(PTCL_T_Reward) })) {}

export class PTCL_T_FightBalance_BossRewardOrder extends struct(2705, () => ({
  prize: list(PTCL_T_Reward),
  isKill: flag(),
})) {}

export class PTCL_T_FightBalance_HuntingMatch extends struct(2704, () => ({
  /** One of `HuntState`. */
  state: int(),
  /** What each of the result's lines has counted. */
  counts: list(int),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_FightBalance_RandomArena extends struct(1603, () => ({
  winNum: int(),
  LostNum: int(),
})) {}

export class PTCL_T_FightBalance_Roguelike extends struct(1604, () => ({
  endReason: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_FightBalance_Role extends struct(1605, () => ({
  roleAbstract: one(PTCL_T_Role_Abstract),
  totalHarm: int64(),
  heros: map(int64, PTCL_T_FightBalance_RoleHero),
  /** Monster type to its tally. */
  typeMonster: map(int, PTCL_T_Fight_Report_RoleMonster),
  /** For the theme box, as they were paid. -1: the server doesn't say. */
  medals: int(-1),
})) {}

export class PTCL_T_FightBalance_RoleHero extends struct(1606, () => ({
  heroID: int(),
  damageTotal: int64(),
})) {}

export class PTCL_T_FightBalance_Winner extends struct(1607, () => ({
  prize: list(PTCL_T_Reward),
  seriesWinPrize: list(PTCL_T_Reward),
  encouragePrize: list(PTCL_T_Reward),
  dailyWinPrize: list(PTCL_T_Reward),
  monthCardWinPrize: list(PTCL_T_Reward),
  legendGemPrize: list(PTCL_T_Reward),
  companionPrize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_Fight_BattleArray_Hero extends struct(1611, () => ({
  heroID: int(),
  heroLevel: int(),
})) {}

export class PTCL_T_Fight_BattleArray_Heros extends struct(1612, () => ({
  heros: map(int, PTCL_T_Fight_BattleArray_Hero),
})) {}

export class PTCL_T_Fight_BattleArray_Item extends struct(1613, () => ({
  arrayID: int(),
  arrayIndex: int(),
  /** -1 not fought yet. */
  result: int(-1),
  round: int(),
  lock: flag(),
  battArray: one(PTCL_T_Fight_BattleArray_Heros),
})) {}

export class PTCL_T_Fight_BattleArray_Role extends struct(1614, () => ({
  /** Array locked for this round, 0 for none. */
  arrayIDLock: int(),
  arrays: list(PTCL_T_Fight_BattleArray_Item),
})) {}

export class PTCL_T_Player_Blood_Current extends struct(1616, () => ({ curBlood: int(), maxBlood: int() })) {}

export class PTCL_S_Role_FightBalance extends struct(886, () => ({
  /** Fight type. */
  type: int(),
  bWin: flag(),
  isNormalFinish: flag(),
  round: int(),
  battle: map(int, PTCL_T_FightBalance_Battle),
  coopration: map(int, PTCL_T_FightBalance_Prize),
  foreverResound: map(int, PTCL_T_FightBalance_ForeverResound),
  kingsLeague: map(int, PTCL_T_FightBalance_KingsLeague),
  extraData: map(int, PTCL_T_FightBalance_ExtraData),
  randomArena: map(int64, PTCL_T_FightBalance_RandomArena),
  godDemon: map(int, PTCL_T_FightBalance_GodDemon),
  sociatyWar: map(int, PTCL_T_FightBalance_Prize),
  bossRewardOrder: map(int, PTCL_T_FightBalance_BossRewardOrder),
  roguelike: map(int, PTCL_T_FightBalance_Roguelike),
  huntingMatch: map(int, PTCL_T_FightBalance_HuntingMatch),
  /** End information of both roles. */
  roleInfo: map(int64, PTCL_T_FightBalance_Role),
})) {}

export class PTCL_C_Fight_Role_Login extends struct(213, () => ({
  fightToken: text(),
  roleID: int64(),
  matchRoles: map(int64, PTCL_T_MatchRole),
  fightType: int(),
  fightPattern: int(),
  arrayGroup: int(),
  extraData: map(int64, PTCL_T_MatchExtraData),
})) {}

export class PTCL_S_Fight_Role_Login extends struct(769, () => ({ errorcode: int(), roleID: int64() })) {}

export class PTCL_C_Fight_Loading_Ready extends struct(193) {}
export class PTCL_S_Fight_Loading_Ready extends struct(753, () => ({ errorcode: int(), roleID: int64() })) {}

export class PTCL_S_Fight_FightStart extends struct(749, () => ({ endTime: int() })) {}

export const FightEndReason = { played: 0, givenUp: 1, bothLose: 6, calledOff: 7 } as const

export class PTCL_S_Fight_FightEnd extends struct(745, () => ({
  winRoleID: int64(),
  /** A `FightEndReason`. */
  reason: int(),
})) {}

export class PTCL_C_Fight_Player_Blood_SYNC extends struct(203, () => ({
  playerBlood: map(int64, PTCL_TDropBlood),
  monsterGid: int(),
})) {}

export class PTCL_S_Fight_Player_Blood_SYNC extends struct(760, () => ({
  playerBlood: map(int64, PTCL_T_Player_Blood_Current),
})) {}

export class PTCL_C_Fight_Monster_Blood_SYNC extends struct(195, () => ({
  /** Credited role id. */
  monsterBlood: map(int64, PTCL_T_Player_Monster_Blood_Struct),
})) {}

export class PTCL_S_Fight_Monster_Blood_SYNC extends struct(756, () => ({
  monsterBlood: map(int64, PTCL_T_Monster_Blood_Current),
})) {}

export class PTCL_C_Fight_SP_SYNC extends struct(214, () => ({
  roleID: int64(),
  /** Frame key of the sender. */
  timeFrame: int(),
  sp: one(PTCL_T_Fight_SP_Struct),
})) {}

export class PTCL_S_Fight_SP_SYNC extends struct(771, () => ({
  roleID: int64(),
  /** Frame key of the sender. */
  timeFrame: int(),
  sp: one(PTCL_T_Fight_SP_Struct),
})) {}

export class PTCL_C_Fight_Random_Tower_SYNC extends struct(205, () => ({
  roleID: int64(),
  randomTower: one(PTCL_T_Random_Tower_Struct),
})) {}

export class PTCL_S_Fight_Random_Tower_SYNC extends struct(762, () => ({
  roleID: int64(),
  randomTower: one(PTCL_T_Random_Tower_Struct),
})) {}

export class PTCL_C_Fight_Mix_Tower_SYNC extends struct(194, () => ({
  roleID: int64(),
  mixTower: one(PTCL_T_Mix_Tower_Struct),
})) {}

export class PTCL_S_Fight_Mix_Tower_SYNC extends struct(755, () => ({
  roleID: int64(),
  mixTower: one(PTCL_T_Mix_Tower_Struct),
})) {}

export class PTCL_C_Fight_Level_Tower_SYNC extends struct(192, () => ({
  roleID: int64(),
  heroID: int(),
  levelUpLevel: int(),
})) {}

export class PTCL_S_Fight_Level_Tower_SYNC extends struct(752, () => ({
  roleID: int64(),
  heroID: int(),
  levelUpLevel: int(),
})) {}

export class PTCL_S_Fight_Help_Scene_SYNC extends struct(751, () => ({ roleID: int64() })) {}

export class PTCL_C_Fight_Scene_SYNC extends struct(215, () => ({
  /** The player who comes back; nobody, if the scene is only to be kept. */
  roleID: int64(),
  scene: one(PTCL_T_SceneInfo),
})) {}

export class PTCL_S_Fight_Scene_SYNC extends struct(772, () => new PTCL_T_SceneInfo()) {}

export class PTCL_C_Fight_Report_Result_To_Fight extends struct(208, () => ({
  data: one(PTCL_T_Fight_BattleReport),
})) {}

export class PTCL_C_Fight_Report_Result_To_Logic extends struct(209, () => ({
  data: one(PTCL_T_Fight_BattleReport),
})) {}

export class PTCL_S_Fight_Report_Result_To_Logic extends struct(768, () => ({ errorcode: int() })) {}

export class PTCL_C_Fight_Give_Up extends struct(191, () => ({
  /** 0 or 1. */
  type: int(),
})) {}

export class PTCL_C_Fight_Expression extends struct(188, () => ({
  /** 0 emote, 1 quick word. */
  type: int(),
  contentId: int(),
})) {}

export class PTCL_S_Fight_Expression extends struct(743, () => ({
  roleID: int64(),
  /** 0 emote, 1 chat word. */
  type: int(),
  contentId: int(),
})) {}

export class PTCL_C_Fight_Tower_State_SYNC extends struct(220, () => ({
  roleID: int64(),
  /** Board position. */
  towerState: map(int, PTCL_T_Tower_State_Struct),
})) {}

export class PTCL_S_Fight_Tower_State_SYNC extends struct(775, () => ({
  roleID: int64(),
  /** Board position. */
  towerState: map(int, PTCL_T_Tower_State_Struct),
})) {}

export class PTCL_C_Fight_Report_Phase_Result_To_Fight extends struct(206, () => ({
  data: one(PTCL_T_Fight_BattleReport),
})) {}

export class PTCL_S_Fight_Round_Sync extends struct(770, () => ({ errorcode: int(), round: int() })) {}

export class PTCL_C_Fight_Scene_SYNC_Finish extends struct(216) {}

export class PTCL_C_Fight_Effect_SYNC extends struct(187, () => ({
  roleID: int64(),
  effectStruct: one(PTCL_T_Fight_Effect_Struct),
})) {}

export class PTCL_S_Fight_Effect_SYNC extends struct(742, () => ({
  roleID: int64(),
  effectStruct: one(PTCL_T_Fight_Effect_Struct),
})) {}

export class PTCL_C_Fight_Monster_Info_SYNC extends struct(196, () => ({
  roleID: int64(),
  /** 1 add, 2 send back to their birth point. */
  action: int(),
  monsterVec: list(PTCL_T_Fight_Monster_Info_Struct),
})) {}

export class PTCL_S_Fight_Monster_Info_SYNC extends struct(757, () => ({
  roleID: int64(),
  /** 1 add, 2 send back to their birth point. */
  action: int(),
  monsterVec: list(PTCL_T_Fight_Monster_Info_Struct),
})) {}

export class PTCL_S_Fight_Replace extends struct(764, () => ({ roleID: int64() })) {}

/** Also the request. */
export class PTCL_S_Fight_Meteor_Position_SYNC extends struct(754, () => ({
  roleID: int64(),
  /** Board positions. */
  positionVec: list(int),
})) {}

/** What the other player is told of somebody's voice. */
export const MuteType = { listens: 0, cannotJoin: 1, microphoneOff: 3, speaks: 4, bothOff: 5 } as const

export class PTCL_C_Fight_Chat_Mute_Config_SYNC extends struct(186, () => ({
  roleID: int64(),
  /** A `MuteType`. */
  muteConfig: int(),
})) {}

export class PTCL_S_Fight_Chat_Mute_Config_SYNC extends struct(740, () => ({
  roleID: int64(),
  muteConfig: int(),
})) {}

export class PTCL_C_Fight_Notice_Other_Effect_SYNC extends struct(202, () => ({
  roleID: int64(),
  effectVec: list(PTCL_T_Notice_Other_Effect_Struct),
})) {}

export class PTCL_S_Fight_Notice_Other_Effect_SYNC extends struct(759, () => ({
  roleID: int64(),
  effectVec: list(PTCL_T_Notice_Other_Effect_Struct),
})) {}

export class PTCL_C_Fight_Monster_Position_SYNC extends struct(197, () => ({
  monsterVec: list(PTCL_T_Reconnect_Monster_Info_Struct),
})) {}

export class PTCL_S_Fight_Monster_Position_SYNC extends struct(758, () => ({
  monsterVec: list(PTCL_T_Reconnect_Monster_Info_Struct),
})) {}

export class PTCL_S_Fight_FightSelectBattleArrayStart extends struct(746, () => ({
  endTime: int(),
  /** From 1. */
  round: int(),
  arrays: map(int64, PTCL_T_Fight_BattleArray_Role),
})) {}

export class PTCL_C_Fight_FightSelectCurrentGroup extends struct(190, () => ({ arrayID: int() })) {}

export class PTCL_S_Fight_FightSelectCurrentGroup extends struct(747, () => ({
  errorcode: int(),
  roleID: int64(),
  arrayID: int(),
})) {}

export class PTCL_S_Fight_FightSingleEnd extends struct(748, () => ({ roleIDWin: int64(), round: int() })) {}

export class PTCL_S_Fight_FightBattleArrayDataSync extends struct(744, () => ({
  endTime: int(),
  /** From 1. */
  round: int(),
  arrays: map(int64, PTCL_T_Fight_BattleArray_Role),
})) {}

export class PTCL_C_Fight_FightKillTowerDetail extends struct(189, () => ({
  roleID: int64(),
  damage: int64(),
  towerDetailInfo: one(PTCL_T_Fight_TowerDetailInfo),
})) {}

export class PTCL_C_Fight_Roguelike_End extends struct(211) {}

export const fight = {
  Role_FightBalance: push(2000052, PTCL_S_Role_FightBalance),
  Fight_Role_Login: request(10000002, PTCL_C_Fight_Role_Login, PTCL_S_Fight_Role_Login),
  Fight_Loading_Ready: request(10000003, PTCL_C_Fight_Loading_Ready, PTCL_S_Fight_Loading_Ready),
  Fight_FightStart: push(10000004, PTCL_S_Fight_FightStart),
  Fight_FightEnd: push(10000005, PTCL_S_Fight_FightEnd),
  Fight_Player_Blood_SYNC: request(10000006, PTCL_C_Fight_Player_Blood_SYNC, PTCL_S_Fight_Player_Blood_SYNC),
  Fight_Monster_Blood_SYNC: request(
    10000007,
    PTCL_C_Fight_Monster_Blood_SYNC,
    PTCL_S_Fight_Monster_Blood_SYNC,
  ),
  Fight_SP_SYNC: request(10000008, PTCL_C_Fight_SP_SYNC, PTCL_S_Fight_SP_SYNC),
  Fight_Random_Tower_SYNC: request(10000009, PTCL_C_Fight_Random_Tower_SYNC, PTCL_S_Fight_Random_Tower_SYNC),
  Fight_Mix_Tower_SYNC: request(10000010, PTCL_C_Fight_Mix_Tower_SYNC, PTCL_S_Fight_Mix_Tower_SYNC),
  Fight_Level_Tower_SYNC: request(10000011, PTCL_C_Fight_Level_Tower_SYNC, PTCL_S_Fight_Level_Tower_SYNC),
  Fight_Help_Scene_SYNC: push(10000012, PTCL_S_Fight_Help_Scene_SYNC),
  Fight_Scene_SYNC: request(10000013, PTCL_C_Fight_Scene_SYNC, PTCL_S_Fight_Scene_SYNC),
  Fight_Report_Result_To_Fight: request(10000014, PTCL_C_Fight_Report_Result_To_Fight),
  Fight_Report_Result_To_Logic: {
    ...action(10000015, PTCL_C_Fight_Report_Result_To_Logic, PTCL_S_Fight_Report_Result_To_Logic),
    toLogic: true,
  },
  Fight_Give_Up: request(10000016, PTCL_C_Fight_Give_Up),
  Fight_Expression: request(10000017, PTCL_C_Fight_Expression, PTCL_S_Fight_Expression),
  Fight_Tower_State_SYNC: request(10000018, PTCL_C_Fight_Tower_State_SYNC, PTCL_S_Fight_Tower_State_SYNC),
  Fight_Report_Phase_Result_To_Fight: request(10000020, PTCL_C_Fight_Report_Phase_Result_To_Fight),
  Fight_Round_Sync: push(10000022, PTCL_S_Fight_Round_Sync),
  Fight_Scene_SYNC_Finish: request(10000023, PTCL_C_Fight_Scene_SYNC_Finish),
  Fight_Effect_SYNC: request(10000024, PTCL_C_Fight_Effect_SYNC, PTCL_S_Fight_Effect_SYNC),
  Fight_Monster_Info_SYNC: request(10000025, PTCL_C_Fight_Monster_Info_SYNC, PTCL_S_Fight_Monster_Info_SYNC),
  Fight_Replace: push(10000026, PTCL_S_Fight_Replace),
  Fight_Meteor_Position_SYNC: request(
    10000027,
    PTCL_S_Fight_Meteor_Position_SYNC,
    PTCL_S_Fight_Meteor_Position_SYNC,
  ),
  Fight_Chat_Mute_Config_SYNC: request(
    10000028,
    PTCL_C_Fight_Chat_Mute_Config_SYNC,
    PTCL_S_Fight_Chat_Mute_Config_SYNC,
  ),
  Fight_Notice_Other_Effect_SYNC: request(
    10000030,
    PTCL_C_Fight_Notice_Other_Effect_SYNC,
    PTCL_S_Fight_Notice_Other_Effect_SYNC,
  ),
  Fight_Monster_Position_SYNC: request(
    10000032,
    PTCL_C_Fight_Monster_Position_SYNC,
    PTCL_S_Fight_Monster_Position_SYNC,
  ),
  Fight_FightSelectBattleArrayStart: push(10000033, PTCL_S_Fight_FightSelectBattleArrayStart),
  Fight_FightSelectCurrentGroup: request(
    10000034,
    PTCL_C_Fight_FightSelectCurrentGroup,
    PTCL_S_Fight_FightSelectCurrentGroup,
  ),
  Fight_FightSingleEnd: push(10000035, PTCL_S_Fight_FightSingleEnd),
  Fight_FightBattleArrayDataSync: push(10000036, PTCL_S_Fight_FightBattleArrayDataSync),
  Fight_FightKillTowerDetail: request(10000038, PTCL_C_Fight_FightKillTowerDetail),
  Fight_Roguelike_End: request(10000042, PTCL_C_Fight_Roguelike_End),
}

export const SendFight = sender(fight)
export const RecieveFight = receiver(fight)
