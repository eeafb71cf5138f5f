/*
 * Declares the guild records and binds them to message numbers in the table `sociaty`, from which
 * the sending and receiving ends are both built. The `PTCL_T_` records are building blocks, nested
 * in the requests (`PTCL_C_`) and replies (`PTCL_S_`); a few records also arrive as pushes without
 * a request. Field lists are wrapped in functions, so a record may name a class declared further
 * down, while the table takes the classes themselves and has to stay below them. The result code
 * goes by three names, `errorcode`, `errCode` and `error`, so a shared check has to know which
 * record it holds.
 */
import { PTCL_T_Chat_Record } from './chat'
import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'
import {
  PTCL_T_GemIndexData,
  PTCL_T_HeroIndexData,
  PTCL_T_Reward,
  PTCL_T_Role_FashionShow,
  PTCL_TAttribute,
} from './records'

// The guild.

export class PTCL_T_ForeverResoundGemUp extends struct(1323, () => ({
  /** Key 0 holds the gem id, 0 for none. */
  gems: map(int, int),
})) {}

/**
 * Goes up inside `PTCL_C_Role_ForeverResoundUpHero`, one for each team position, with bare hero
 * ids. The way back differs: `PTCL_T_ForeverResound_Team` has full hero records under the same
 * field name `heros`.
 */
export class PTCL_T_ForeverResoundHeroUp extends struct(1324, () => ({
  /** Slot to hero id. */
  heros: map(int, int),
})) {}

/**
 * The answer to `Role_ForeverResoundSync`. Look at `seasonId` first, since with 0 there is no
 * season for the other fields to describe. The keys of `teams` are the same team positions that
 * the hero and gem requests use.
 */
export class PTCL_T_ForeverResound_Data extends struct(1325, () => ({
  /** 0 for no season. */
  seasonId: int(),
  isSigned: flag(),
  /** 1 sign-up, 2 fight, 3 settlement, 4 rest. */
  state: int(),
  matchTimes: int(),
  /** Team position. */
  teams: map(int, PTCL_T_ForeverResound_Team),
})) {}

/**
 * A log entry reduced to its text parameters. Unlike `PTCL_T_Sociaty_Log` it has no time, type or
 * role id field, so a reader has only the strings to go by.
 */
export class PTCL_T_ForeverResound_Log extends struct(1326, () => ({ params: list(text) })) {}

/**
 * Has no rank field, unlike `PTCL_T_Sociaty_War_PlayerRank`. A place can only come from the
 * position in `rankList` or from comparing `score`.
 */
export class PTCL_T_ForeverResound_Rank extends struct(1327, () => ({
  roleID: int64(),
  nickName: text(),
  sex: int(),
  level: int(),
  score: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
})) {}

/**
 * A team as the server reports it, with full records for heroes and gems. It can't be sent back as
 * it is: the two up requests want ids, and they send heroes and gems in separate messages.
 */
export class PTCL_T_ForeverResound_Team extends struct(1328, () => ({
  locked: flag(),
  heros: map(int, PTCL_T_HeroIndexData),
  gems: map(int, PTCL_T_GemIndexData),
})) {}

/**
 * One hero with its attributes, shared by the squads and by the heroes lent between members.
 * `heroUUID` names the single hero and is the id that the lending requests expect; `heroID` is a
 * plain `int` and can't stand in for it.
 */
export class PTCL_T_HeroAttrData extends struct(1357, () => ({
  attr: list(PTCL_TAttribute),
  heroID: int(),
  heroLevel: int(),
  heroUUID: int64(),
  heroSkinGroupID: int(),
})) {}

/**
 * The gem of a stored squad, by unique id alone. The record for saving a squad takes a
 * `PTCL_T_GemIndexData` instead, so the two gem maps can't be copied into each other.
 */
export class PTCL_T_Role_BattleArrayGemData extends struct(1450, () => ({ gemUUID: int64() })) {}

/**
 * `roleID` is the value to send as `applyRoleID` when the application is answered. `showID` is a
 * text and does not fit there.
 */
export class PTCL_T_Sociaty_ApplyPlayer extends struct(1524, () => ({
  applyTime: int(),
  roleID: int64(),
  showID: text(),
  nickName: text(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  level: int(),
  score: int(),
  sex: int(),
})) {}

/**
 * Each of the three bargaining replies carries this record whole, so a client can replace its copy
 * after any of them rather than work out the new price itself.
 */
export class PTCL_T_Sociaty_Bargainirg_Data extends struct(1525, () => ({
  currPrice: int(),
  currID: int(),
  log: list(PTCL_T_Sociaty_Bargainirg_Log),
})) {}

/**
 * Bargaining steps and purchases share one log, and `isBuy` tells them apart.
 */
export class PTCL_T_Sociaty_Bargainirg_Log extends struct(1526, () => ({
  roleID: int64(),
  bargainirgValue: int(),
  isBuy: flag(),
})) {}

/**
 * The box as the whole guild sees it. Whether the player has claimed it is told by
 * `PTCL_T_Sociaty_Player_SociatyBox`, which travels beside it in a map of its own.
 */
export class PTCL_T_Sociaty_Box extends struct(1527, () => ({
  boxID: int(),
  /** Members who took the box. */
  players: map(int64, PTCL_T_Sociaty_BoxPlayer),
})) {}

/**
 * `msg` is the text a member leaves with `PTCL_C_Sociaty_RoleAddSociatyMsg`; the reply to that
 * request brings the boxes back with these entries in them.
 */
export class PTCL_T_Sociaty_BoxPlayer extends struct(1528, () => ({
  roleID: int64(),
  nickName: text(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  msg: text(),
  sex: int(),
})) {}

/**
 * The same record serves the list of recommended guilds and the view of a single one.
 * `currPlayerNum` is sent apart from the member map `sociatyplayers`, and nothing in the record
 * ties the two together, so take the count from the field and not from the size of the map.
 */
export class PTCL_T_Sociaty_Data extends struct(1529, () => ({
  sociatyID: int(),
  sociatyName: text(),
  modifyTime: int(),
  sociatyFlag: int(),
  sociatyNotice: text(),
  /** 1 free, 2 examine, 3 forbid. */
  enterType: int(),
  sociatyExp: int(),
  sociatyLevel: int(),
  enterScore: int(),
  sociatyDayExp: int(),
  currPlayerNum: int(),
  sociatySeasonID: int(),
  sociatyGrade: int(),
  sociatyGradeSub: int(),
  sociatyGradeExp: int(),
  sociatyMedal: int(),
  sociatyDayMedal: int(),
  sociatySeasonLeftTime: int(),
  sociatyplayers: map(int64, PTCL_T_Sociaty_Player),
})) {}

/**
 * `tableUID` names one table and `tableId` its kind. The requests for joining and leaving call the
 * unique id `tableId` too: to join a table with `tableUID` 57 and `tableId` 2, send 57. Only the
 * request that creates a table takes the kind, here 2.
 */
export class PTCL_T_Sociaty_Dinner_BaseInfo extends struct(1530, () => ({
  /** 0 assembling, 1 dining, 2 over. */
  tableState: int(),
  tableUID: int(),
  stateBeginTime: int(),
  tableId: int(),
})) {}

/**
 * `tableInfo` holds a single table; the tables of the guild come as a list from
 * `Sociaty_Dinner_Table_List`. `timeId` is the value that `PTCL_C_Sociaty_Dinner_SetBeginTime`
 * sends.
 */
export class PTCL_T_Sociaty_Dinner_Data extends struct(1531, () => ({
  isOpen: flag(),
  configId: int(),
  timeId: int(),
  memder: text(),
  joinCount: int(),
  dinnerValue: int(),
  tableInfo: one(PTCL_T_Sociaty_Dinner_Table),
  hasDiners: flag(),
})) {}

/**
 * The host is found by `isHost` in the member list, as neither the table nor its base record has a
 * host field.
 */
export class PTCL_T_Sociaty_Dinner_Member extends struct(1532, () => ({
  nickName: text(),
  headID: int(),
  headUrl: text(),
  isHost: flag(),
  power: int64(),
  roleID: int64(),
  fashionShow: map(int, PTCL_T_Role_FashionShow),
  prize: list(PTCL_T_Reward),
})) {}

/**
 * Creating and joining return this record, so the table can be shown without a further request.
 * Leaving returns only the table's id.
 */
export class PTCL_T_Sociaty_Dinner_Table extends struct(1533, () => ({
  baseInfo: one(PTCL_T_Sociaty_Dinner_BaseInfo),
  members: list(PTCL_T_Sociaty_Dinner_Member),
})) {}

export class PTCL_T_Sociaty_Donate extends struct(1534, () => ({ dayNum: int() })) {}

/**
 * Reaches the client in two ways: as history in the reply to `Sociaty_RoleGetChatData`, and singly
 * through the push `Sociaty_SendFightLog`.
 */
export class PTCL_T_Sociaty_FightLog extends struct(1535, () => ({
  logTime: int(),
  fightType: int(),
  isWin: flag(),
  round: int(),
  roles: list(PTCL_T_Sociaty_FightLogRole),
})) {}

/**
 * Holds `score` but nothing about the result of the fight, which is given once for all roles by
 * `isWin` in the log around it.
 */
export class PTCL_T_Sociaty_FightLogRole extends struct(1536, () => ({
  roleID: int64(),
  nickName: text(),
  sex: int(),
  score: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
})) {}

/**
 * The invitation as the invited player sees it, with both the inviting role and the guild. An
 * answer names the guild, so `sociatyID` is what goes into `inviteSociatyID`, not `roleID`.
 */
export class PTCL_T_Sociaty_Invite extends struct(1537, () => ({
  inviteTime: int(),
  roleID: int64(),
  nickName: text(),
  sociatyID: int(),
  sociatyName: text(),
  sociatyFlag: int(),
  sociatyLevel: int(),
  sex: int(),
})) {}

/**
 * `logType` tells the kind of event and `params` its details. The details are texts, so a number
 * among them has to be parsed before it is used as one.
 */
export class PTCL_T_Sociaty_Log extends struct(1538, () => ({
  logTime: int(),
  logType: int(),
  roleID: int64(),
  nickName: text(),
  sex: int(),
  params: list(text),
})) {}

/**
 * Kept by role id in `sociatyplayers`. The reply to an answered application uses it too, as
 * `applyPlayer`, so an accepted player can be put straight into that map with `roleID` as the key.
 */
export class PTCL_T_Sociaty_Player extends struct(1539, () => ({
  roleID: int64(),
  showID: text(),
  nickName: text(),
  logoutTime: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  level: int(),
  sex: int(),
  score: int(),
  job: int(),
  contribution: int(),
  isOnline: flag(),
  sociatySeasonMedal: int(),
  sociatyDayMedal: int(),
})) {}

/**
 * One squad on its way to the server: up to five heroes under keys 0 to 4, and one gem. The gem is
 * in a map as well, but with 0 as its single key.
 */
export class PTCL_T_Sociaty_War_SetBattleArrayID extends struct(1541, () => ({
  /** Slot 0 to 4. */
  indexdata: map(int, PTCL_T_Sociaty_War_SetBattleArrayIndex),
  /** Key 0. */
  gemIdData: map(int, PTCL_T_GemIndexData),
})) {}

/**
 * Has the same fields as `PTCL_T_Sociaty_War_SquadIndexData` but a number of its own, 1542 against
 * 1552. This one belongs to the squads that are sent, the other to those that are received.
 */
export class PTCL_T_Sociaty_War_SetBattleArrayIndex extends struct(1542, () => ({
  bOwn: flag(),
  heroData: one(PTCL_T_HeroAttrData),
})) {}

/**
 * Used for the player's own guild in `warSocity`, for the guilds of a room, and inside
 * `PTCL_T_Sociaty_War_SociatyRank` for the ranking. A field added here shows up in all of them.
 */
export class PTCL_T_Sociaty_War_Sociaty extends struct(1543, () => ({
  sociatyID: int(),
  enterWarTime: int(),
  sociatyName: text(),
  presidentName: text(),
  presidentSex: int(),
  sociatyFlag: int(),
  sociatyLevel: int(),
  warScore: int(),
  warScoreTime: int(),
  socaityTitleData: map(int, int),
})) {}

/**
 * Puts a rank beside a guild record that also travels without one, as in a war room.
 */
export class PTCL_T_Sociaty_War_SociatyRank extends struct(1544, () => ({
  sociatyData: one(PTCL_T_Sociaty_War_Sociaty),
  rank: int(),
})) {}

/**
 * A squad as the server reports it. It differs from `PTCL_T_Sociaty_War_SetBattleArrayID` in
 * having `bUse`, in its field names and in its gem record, so a squad that was read has to be
 * converted before it can be saved again.
 */
export class PTCL_T_Sociaty_War_SquadData extends struct(1551, () => ({
  bUse: flag(),
  indexData: map(int, PTCL_T_Sociaty_War_SquadIndexData),
  /** Key 0. */
  indexGemData: map(int, PTCL_T_Role_BattleArrayGemData),
})) {}

export class PTCL_T_Sociaty_War_SquadIndexData extends struct(1552, () => ({
  bOwn: flag(),
  heroData: one(PTCL_T_HeroAttrData),
})) {}

export class PTCL_T_Sociaty_War_Task extends struct(1553, () => ({ taskID: int() })) {}

/**
 * A task missing from the map has not been claimed, which does not tell whether it can be. The
 * number of dead bosses comes beside this record, in `bossDeathNum` of the reply.
 */
export class PTCL_T_Sociaty_War_TaskData extends struct(1554, () => ({
  /** Claimed tasks. */
  tasks: map(int, PTCL_T_Sociaty_War_Task),
})) {}

/**
 * The player's own standing, which arrives through the push `Sociaty_SynData`; no request in the
 * table returns it. With `job` 0 there is no guild for the guild fields to describe. In the two
 * leave fields 1 is a marker and not a time, so test for it before showing when a wait ends.
 */
export class PTCL_T_Sociaty_PlayerData extends struct(1622, () => ({
  /** 0 for no guild, 30 the president. */
  job: int(),
  sociatyID: int(),
  sociatyName: text(),
  sociatyFlag: int(),
  sociatyLevel: int(),
  contribution: int(),
  seriesSignInNum: int(),
  joinTime: int(),
  createTime: int(),
  president: one(PTCL_T_Sociaty_President),
  daySignInSociatyID: int(),
  dayReceivePrizeNum: int(),
  dayConvertSociatyMedal: int(),
  /** Its first key is the title. */
  sociatyTitleData: map(int, int),
  donate: map(int, PTCL_T_Sociaty_Donate),
  /** 1 for no wait, else the time at which it ends. */
  activeLeaveSociaty: int(),
  /** As above. */
  passiveLeaveSociaty: int(),
  /** By way of earning them: the medals of today. */
  dayMedals: map(int, int),
  /** The guilds that have not yet answered the player's application. */
  appliedTo: list(int),
})) {}

/**
 * Carries no box id, so the box is known only by the key in `playerBoxData`.
 */
export class PTCL_T_Sociaty_Player_SociatyBox extends struct(1623, () => ({ bReceive: flag() })) {}

export class PTCL_T_Sociaty_President extends struct(1624, () => ({ nickName: text(), sex: int() })) {}

export class PTCL_T_Sociaty_ShopLog extends struct(1625, () => ({
  nickName: text(),
  sex: int(),
  prizes: list(PTCL_T_Reward),
})) {}

/**
 * Both the query and the sign-in itself return this record, so after signing in the new level and
 * the list of players are at hand without asking again.
 */
export class PTCL_T_Sociaty_SignInData extends struct(1626, () => ({
  currLevel: int(),
  currSignInExp: int(),
  currPrizeID: int(),
  currPrizeNum: int(),
  signinPlayer: list(PTCL_T_Sociaty_SignInPlayer),
})) {}

export class PTCL_T_Sociaty_SignInPlayer extends struct(1627, () => ({
  roleID: int64(),
  nickName: text(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  seriesSignInNum: int(),
})) {}

/**
 * Names the player's guild as well, so rows stay readable in lists that mix several guilds, such
 * as the damage ranking of a room. The damage itself is not here but in
 * `PTCL_T_Sociaty_War_PlayerRank`.
 */
export class PTCL_T_Sociaty_WarPlayer extends struct(1628, () => ({
  roleID: int64(),
  nickName: text(),
  sex: int(),
  isForbid: flag(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  level: int(),
  score: int(),
  warScore: int(),
  sociatyID: int(),
  sociatyName: text(),
})) {}

/**
 * There is no guild id in this record. To find a certain guild among the results, only its name
 * and the other shown values can be compared.
 */
export class PTCL_T_Sociaty_WarPrize_Sociaty extends struct(1629, () => ({
  sociatyName: text(),
  presidentName: text(),
  presidentSex: int(),
  sociatyFlag: int(),
  sociatyLevel: int(),
  gradeChangeType: int(),
  roomRank: int(),
  warScore: int(),
})) {}

/**
 * The squads and the borrowed heroes together. Squad ids are the keys here and in the request that
 * saves them, but the field is `idData` here and `iddata` there.
 */
export class PTCL_T_Sociaty_War_BattleArray extends struct(1630, () => ({
  /** Squad id to its squad. */
  idData: map(int, PTCL_T_Sociaty_War_SquadData),
  borrowHero: map(int, PTCL_T_Sociaty_War_BorrowHero),
})) {}

/**
 * Describes a hero that is on offer, borrowed or lent out. The record does not say which; that
 * follows from the map it is found in.
 */
export class PTCL_T_Sociaty_War_BorrowHero extends struct(1631, () => ({
  heroData: one(PTCL_T_HeroAttrData),
  beginTime: int(),
  lastTime: int(),
  endTime: int(),
  borrowNum: int(),
  borrowMaxNum: int(),
  logs: list(PTCL_T_Sociaty_War_BorrowHeroLog),
})) {}

/**
 * The key is the only place where the owner's role id appears, because
 * `PTCL_T_Sociaty_War_BorrowHeroPlayer` has just a nickname. Keep the key when turning the map
 * into a list, or `borrowPlayerID` can't be filled in later.
 */
export class PTCL_T_Sociaty_War_BorrowHeroData extends struct(1632, () => ({
  /** Owner to its heroes. */
  players: map(int64, PTCL_T_Sociaty_War_BorrowHeroPlayer),
})) {}

export class PTCL_T_Sociaty_War_BorrowHeroLog extends struct(1633, () => ({
  logTime: int(),
  borrowPlayerName: text(),
  borrowPlayerSex: int(),
})) {}

/**
 * The keys of `heros` are `int`, so they are not the `int64` unique ids. For `borrowHeroID` take
 * `heroData.heroUUID` from the entry.
 */
export class PTCL_T_Sociaty_War_BorrowHeroPlayer extends struct(1634, () => ({
  nickname: text(),
  heros: map(int, PTCL_T_Sociaty_War_BorrowHero),
})) {}

/**
 * A hero lent now is looked up in `currheros`, while `heros` covers the period as a whole.
 * Counting both maps together would count a current hero twice.
 */
export class PTCL_T_Sociaty_War_BorrowOutHeroData extends struct(1635, () => ({
  /** The hero lent now. */
  currheros: map(int, PTCL_T_Sociaty_War_BorrowHero),
  /** All heroes lent in the period. */
  heros: map(int, PTCL_T_Sociaty_War_BorrowHero),
})) {}

/**
 * Both hit point fields are `int64`, as is `damage` in the fight log and the ranking; code that
 * works with them must not narrow them to `int`.
 */
export class PTCL_T_Sociaty_War_Boss extends struct(1636, () => ({
  bossID: int(),
  bossLevel: int(),
  bossHP: int64(),
  bossMaxHP: int64(),
  currFightPlayer: int(),
})) {}

/**
 * `players` is a list, so one entry can name several fighters. `damage` and `warScore` stand
 * beside it and belong to the fight; the `warScore` inside a player is a field of its own.
 */
export class PTCL_T_Sociaty_War_BossFightLog extends struct(1637, () => ({
  logTime: int(),
  bossID: int(),
  bossLevel: int(),
  damage: int64(),
  warScore: int(),
  isWin: flag(),
  players: list(PTCL_T_Sociaty_WarPlayer),
})) {}

/**
 * `damage` and the number of battles are given here, since `PTCL_T_Sociaty_WarPlayer` also appears
 * in lists that have no ranking.
 */
export class PTCL_T_Sociaty_War_PlayerRank extends struct(1638, () => ({
  playerData: one(PTCL_T_Sociaty_WarPlayer),
  rank: int(),
  damage: int64(),
  totalBossBattleNum: int(),
})) {}

export class PTCL_T_Sociaty_War_Room extends struct(1639, () => ({
  roomGrade: int(),
  sociatys: list(PTCL_T_Sociaty_War_Sociaty),
})) {}

export class PTCL_C_Role_SociatyShop_OpenBox extends struct(455, () => ({ boxID: int(), num: int() })) {}

/**
 * `prize` is one flat list for the whole call. With a `num` above 1 it doesn't show which box gave
 * which reward.
 */
export class PTCL_S_Role_SociatyShop_OpenBox extends struct(1025, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_SociatyShop_ReceiveLuckyPrize extends struct(456) {}

export class PTCL_S_Role_SociatyShop_ReceiveLuckyPrize extends struct(1026, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ForeverResoundSync extends struct(324) {}

/**
 * The result code is `errCode` in this group of messages, where the shop replies above use
 * `errorcode`.
 */
export class PTCL_S_Role_ForeverResoundSync extends struct(892, () => ({
  errCode: int(),
  data: one(PTCL_T_ForeverResound_Data),
})) {}

export class PTCL_C_Role_ForeverResoundSign extends struct(323) {}
export class PTCL_S_Role_ForeverResoundSign extends struct(891, () => ({ errCode: int() })) {}

/**
 * Nests two maps, team position and then slot. Putting hero 12 into slot 3 of team 1 gives `teams`
 * 1 → `heros` 3 → 12. The reply has only a result code, so the stored teams have to be read
 * through `Role_ForeverResoundSync`.
 */
export class PTCL_C_Role_ForeverResoundUpHero extends struct(326, () => ({
  /** Team position. */
  teams: map(int, PTCL_T_ForeverResoundHeroUp),
})) {}

export class PTCL_S_Role_ForeverResoundUpHero extends struct(894, () => ({ errCode: int() })) {}

/**
 * Both levels are called `gems`: the outer key is the team, the inner key is 0. Gem 30 for team 2
 * is 2 → 0 → 30, and 2 → 0 → 0 leaves that team without a gem.
 */
export class PTCL_C_Role_ForeverResoundUpGem extends struct(325, () => ({
  /** Team position. */
  gems: map(int, PTCL_T_ForeverResoundGemUp),
})) {}

export class PTCL_S_Role_ForeverResoundUpGem extends struct(893, () => ({ errCode: int() })) {}

/**
 * Sent as a push, hence no result code. It wraps the full player record and not just the changed
 * fields.
 */
export class PTCL_S_Sociaty_SynData extends struct(1126, () => ({
  playerData: one(PTCL_T_Sociaty_PlayerData),
})) {}

export class PTCL_C_Sociaty_RoleGetRecommendSociaty extends struct(507) {}

export class PTCL_S_Sociaty_RoleGetRecommendSociaty extends struct(1108, () => ({
  errorcode: int(),
  sociatys: list(PTCL_T_Sociaty_Data),
})) {}

export class PTCL_C_Sociaty_RoleGetSociatyData extends struct(511, () => ({ sociatyID: int() })) {}

/**
 * `canWarPrizeReceive` lies beside the guild record, not in it, so it is lost when only
 * `sociatyData` is stored.
 */
export class PTCL_S_Sociaty_RoleGetSociatyData extends struct(1112, () => ({
  errorcode: int(),
  sociatyData: one(PTCL_T_Sociaty_Data),
  canWarPrizeReceive: flag(),
})) {}

export class PTCL_C_Sociaty_RoleGetSociatyApplyData extends struct(509) {}

export class PTCL_S_Sociaty_RoleGetSociatyApplyData extends struct(1110, () => ({
  errorcode: int(),
  /** Role id to its application. */
  applyData: map(int64, PTCL_T_Sociaty_ApplyPlayer),
})) {}

export class PTCL_C_Sociaty_RoleGetSociatySignInData extends struct(512) {}

export class PTCL_S_Sociaty_RoleGetSociatySignInData extends struct(1113, () => ({
  errorcode: int(),
  signinData: one(PTCL_T_Sociaty_SignInData),
})) {}

export class PTCL_C_Sociaty_RoleCreateSociaty extends struct(501, () => ({
  sociatyName: text(),
  sociatyNotice: text(),
  enterScore: int(),
  sociatyFlag: int(),
  enterType: int(),
})) {}

export class PTCL_S_Sociaty_RoleCreateSociaty extends struct(1102, () => ({
  errorcode: int(),
  sociatyData: one(PTCL_T_Sociaty_Data),
})) {}

export class PTCL_C_Sociaty_RoleJoinSociaty extends struct(515, () => ({ sociatyID: int() })) {}

/**
 * `enterType` tells how the request was taken. With 1 the way in is free. With 2 the guild
 * examines the application first, and until it answers the guild is listed in `appliedTo` of the
 * player's data.
 */
export class PTCL_S_Sociaty_RoleJoinSociaty extends struct(1116, () => ({
  errorcode: int(),
  enterType: int(),
  sociatyID: int(),
  sociatyData: one(PTCL_T_Sociaty_Data),
})) {}

/**
 * Choice 3 applies to the whole list, so `applyRoleID` matters only for 1 and 2.
 */
export class PTCL_C_Sociaty_RoleDispossApplyList extends struct(502, () => ({
  applyRoleID: int64(),
  /** 1 accept, 2 refuse, 3 refuse all. */
  dispossType: int(),
})) {}

/**
 * Repeats the choice and the applicant, so the list can be updated from the reply alone: 1 removes
 * the application and adds `applyPlayer` as a member, 2 removes just `applyRoleID`, 3 empties the
 * list.
 */
export class PTCL_S_Sociaty_RoleDispossApplyList extends struct(1103, () => ({
  errorcode: int(),
  /** 1 accept, 2 refuse one, 3 clear all. */
  dispossType: int(),
  applyRoleID: int64(),
  applyPlayer: one(PTCL_T_Sociaty_Player),
})) {}

export class PTCL_C_Sociaty_RoleLeaveSociaty extends struct(517) {}
export class PTCL_S_Sociaty_RoleLeaveSociaty extends struct(1118, () => ({ errorcode: int() })) {}

export class PTCL_C_Sociaty_RoleKickPlayer extends struct(516, () => ({ kickPlayerID: int64() })) {}

/**
 * Returns the id of the removed player, so the receiver can take that entry out of
 * `sociatyplayers` without remembering the request.
 */
export class PTCL_S_Sociaty_RoleKickPlayer extends struct(1117, () => ({
  errorcode: int(),
  kickPlayerID: int64(),
})) {}

/**
 * Takes the same five settings as creating a guild and has no mark for the ones that changed. To
 * alter one of them, fill in the others with the guild's current values.
 */
export class PTCL_C_Sociaty_RoleModifySociaty extends struct(518, () => ({
  sociatyName: text(),
  enterScore: int(),
  sociatyFlag: int(),
  sociatyNotice: text(),
  enterType: int(),
})) {}

export class PTCL_S_Sociaty_RoleModifySociaty extends struct(1119, () => ({
  errorcode: int(),
  sociatyData: one(PTCL_T_Sociaty_Data),
})) {}

export class PTCL_C_Sociaty_RoleChangeJob extends struct(500, () => ({
  changeRoleID: int64(),
  newJob: int(),
})) {}

/**
 * Carries the same pair, role and job, as the push `PTCL_S_Sociaty_SynRoleJobChange`, but under
 * other field names. Both lead to the same change in the member map.
 */
export class PTCL_S_Sociaty_RoleChangeJob extends struct(1101, () => ({
  errorcode: int(),
  changeRoleID: int64(),
  newJob: int(),
})) {}

export class PTCL_C_Sociaty_RoleDonate extends struct(504, () => ({ donateType: int() })) {}

/**
 * `addSociatyExp` is the gain from this donation; the guild's own figures are in `sociatyData`.
 * `prize` is what the donating player receives.
 */
export class PTCL_S_Sociaty_RoleDonate extends struct(1105, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
  addSociatyExp: int(),
  sociatyData: one(PTCL_T_Sociaty_Data),
})) {}

export class PTCL_C_Sociaty_RoleInvite extends struct(514, () => ({ inviteRoleID: int64() })) {}
export class PTCL_S_Sociaty_RoleInvite extends struct(1115, () => ({ errorcode: int() })) {}

export class PTCL_C_Sociaty_RoleDispossInviteList extends struct(503, () => ({
  /** 1 accept, 2 refuse, 3 refuse all. */
  dispossType: int(),
  inviteSociatyID: int(),
})) {}

/**
 * Unlike the reply to joining, this one brings no guild record. After an accepted invitation the
 * guild has to be fetched by its id.
 */
export class PTCL_S_Sociaty_RoleDispossInviteList extends struct(1104, () => ({
  errorcode: int(),
  dispossType: int(),
  inviteSociatyID: int(),
})) {}

export class PTCL_C_Sociaty_RoleGetInviteData extends struct(506) {}

export class PTCL_S_Sociaty_RoleGetInviteData extends struct(1107, () => ({
  errorcode: int(),
  /** Guild id to its invitation. */
  inviteData: map(int, PTCL_T_Sociaty_Invite),
})) {}

export class PTCL_C_Sociaty_RoleSignIn extends struct(522) {}

/**
 * `prize` belongs to the sign-in just made. The reward claimed through
 * `Sociaty_RoleReceiveSignInPrize` is a separate one with its own reply.
 */
export class PTCL_S_Sociaty_RoleSignIn extends struct(1123, () => ({
  errorcode: int(),
  signinData: one(PTCL_T_Sociaty_SignInData),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_RoleReceiveSignInPrize extends struct(519) {}

export class PTCL_S_Sociaty_RoleReceiveSignInPrize extends struct(1120, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_RoleGetChatData extends struct(505) {}

/**
 * Three histories in one reply. Guild and fight logs also have a push for single entries, so those
 * are added to the lists fetched here. The chat records have no such push in this table.
 */
export class PTCL_S_Sociaty_RoleGetChatData extends struct(1106, () => ({
  errorcode: int(),
  chats: list(PTCL_T_Chat_Record),
  logs: list(PTCL_T_Sociaty_Log),
  fightLogs: list(PTCL_T_Sociaty_FightLog),
})) {}

/**
 * Holds exactly one entry, to be added to the logs already there and not to replace them.
 */
export class PTCL_S_Sociaty_SociatyAddLog extends struct(1125, () => ({ log: one(PTCL_T_Sociaty_Log) })) {}

export class PTCL_S_Sociaty_SendFightLog extends struct(1124, () => ({
  log: one(PTCL_T_Sociaty_FightLog),
})) {}

export class PTCL_S_Sociaty_SynRoleJobChange extends struct(1127, () => ({
  roleID: int64(),
  roleJob: int(),
})) {}

export class PTCL_C_Sociaty_RoleGetSociatyBoxData extends struct(510) {}

export class PTCL_S_Sociaty_RoleGetSociatyBoxData extends struct(1111, () => ({
  errorcode: int(),
  boxData: map(int, PTCL_T_Sociaty_Box),
  playerBoxData: map(int, PTCL_T_Sociaty_Player_SociatyBox),
})) {}

export class PTCL_C_Sociaty_RoleReceiveSociatyBoxPrize extends struct(520, () => ({ boxID: int() })) {}

/**
 * Both box maps come back along with the reward, so the claimed state is up to date without
 * another `Sociaty_RoleGetSociatyBoxData`.
 */
export class PTCL_S_Sociaty_RoleReceiveSociatyBoxPrize extends struct(1121, () => ({
  errorcode: int(),
  boxData: map(int, PTCL_T_Sociaty_Box),
  playerBoxData: map(int, PTCL_T_Sociaty_Player_SociatyBox),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_RoleAddSociatyMsg extends struct(499, () => ({ boxID: int(), msg: text() })) {}

/**
 * Returns the guild's boxes but not `playerBoxData`. The player's own claims have to be kept from
 * an earlier reply.
 */
export class PTCL_S_Sociaty_RoleAddSociatyMsg extends struct(1100, () => ({
  errorcode: int(),
  boxID: int(),
  boxData: map(int, PTCL_T_Sociaty_Box),
})) {}

export class PTCL_C_Sociaty_RoleGetWarPrizeData extends struct(513) {}

/**
 * Shows the outcome of a war before the reward is claimed. The rewards are called `prizes` here
 * and `prize` in the reply to the claim. Players are keyed by role id, while the guilds form a
 * plain list without ids.
 */
export class PTCL_S_Sociaty_RoleGetWarPrizeData extends struct(1114, () => ({
  errorcode: int(),
  warGrade: int(),
  roomRank: int(),
  gradeRank: int(),
  gradeChangeType: int(),
  sociatys: list(PTCL_T_Sociaty_WarPrize_Sociaty),
  players: map(int64, PTCL_T_Sociaty_WarPlayer),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_RoleReceiveWarPrize extends struct(521) {}

export class PTCL_S_Sociaty_RoleReceiveWarPrize extends struct(1122, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_RoleGetShopOpenBoxLog extends struct(508) {}

export class PTCL_S_Sociaty_RoleGetShopOpenBoxLog extends struct(1109, () => ({
  errorcode: int(),
  logs: list(PTCL_T_Sociaty_ShopLog),
})) {}

export class PTCL_C_Sociaty_War_RoleGetData extends struct(528) {}

/**
 * Check `warID` before anything else: with 0 there is no war for the times, the room and the guild
 * to describe.
 */
export class PTCL_S_Sociaty_War_RoleGetData extends struct(1133, () => ({
  errorcode: int(),
  /** 0 for no war. */
  warID: int(),
  warStep: int(),
  toFightTime: int(),
  toBalanceTime: int(),
  toEndTime: int(),
  isPartake: flag(),
  isForbid: flag(),
  isSociatyWar: flag(),
  gradeRank: int(),
  bossBattleNum: int(),
  battleResetNum: int(),
  warSocity: one(PTCL_T_Sociaty_War_Sociaty),
  warRoom: one(PTCL_T_Sociaty_War_Room),
})) {}

export class PTCL_C_Sociaty_War_RoleGetBossData extends struct(526) {}

/**
 * Gathers boss state, squads, borrowed heroes and fight logs in one reply. The two prize flags
 * only say that something can be claimed; what it is comes from `Sociaty_War_RoleGetTaskData` and
 * `Sociaty_War_RoleGetBorrowOutHeroData`. The logs can also be fetched on their own.
 */
export class PTCL_S_Sociaty_War_RoleGetBossData extends struct(1131, () => ({
  errorcode: int(),
  logs: list(PTCL_T_Sociaty_War_BossFightLog),
  isPartake: flag(),
  haveTaskPrize: flag(),
  haveBorrowHeroPrize: flag(),
  bossData: map(int, PTCL_T_Sociaty_War_Boss),
  battleArray: one(PTCL_T_Sociaty_War_BattleArray),
})) {}

export class PTCL_C_Sociaty_War_RoleGetBossFightLog extends struct(527) {}

export class PTCL_S_Sociaty_War_RoleGetBossFightLog extends struct(1132, () => ({
  errorcode: int(),
  logs: list(PTCL_T_Sociaty_War_BossFightLog),
})) {}

/** Also the request of 12000032. */
export class PTCL_T_Sociaty_War_SetBattleArray extends struct(1540, () => ({
  /** Squad id to its squad. */
  iddata: map(int, PTCL_T_Sociaty_War_SetBattleArrayID),
})) {}

/**
 * Confirms or refuses the squads without returning them. The stored ones are found in
 * `battleArray` of the boss data.
 */
export class PTCL_S_Sociaty_War_RoleSetBattleArray extends struct(1143, () => ({ errorcode: int() })) {}

export class PTCL_C_Sociaty_War_RoleGetSociatyBorrowHero extends struct(531) {}

export class PTCL_S_Sociaty_War_RoleGetSociatyBorrowHero extends struct(1136, () => ({
  errorcode: int(),
  borrowHeroData: one(PTCL_T_Sociaty_War_BorrowHeroData),
})) {}

export class PTCL_C_Sociaty_War_RoleBorrowHeroFromSociaty extends struct(523, () => ({
  /** Hero unique id. */
  borrowHeroID: int64(),
  /** Owner. */
  borrowPlayerID: int64(),
})) {}

/**
 * `borrowHero` has the same shape as the field of that name in `PTCL_T_Sociaty_War_BattleArray`,
 * so it can take that field's place in a stored copy.
 */
export class PTCL_S_Sociaty_War_RoleBorrowHeroFromSociaty extends struct(1128, () => ({
  errorcode: int(),
  borrowHero: map(int, PTCL_T_Sociaty_War_BorrowHero),
})) {}

export class PTCL_C_Sociaty_War_RoleGetBorrowOutHeroData extends struct(525) {}

export class PTCL_S_Sociaty_War_RoleGetBorrowOutHeroData extends struct(1130, () => ({
  errorcode: int(),
  borrowOutHeroData: one(PTCL_T_Sociaty_War_BorrowOutHeroData),
})) {}

export class PTCL_C_Sociaty_War_RoleBorrowOutHero extends struct(524, () => ({ heroUUID: int64() })) {}

/**
 * Carries the two maps of `PTCL_T_Sociaty_War_BorrowOutHeroData` directly, without that record
 * around them. Code that handles both replies has to reach them by different paths.
 */
export class PTCL_S_Sociaty_War_RoleBorrowOutHero extends struct(1129, () => ({
  errorcode: int(),
  /** The hero lent now. */
  currheros: map(int, PTCL_T_Sociaty_War_BorrowHero),
  /** All heroes lent in the period. */
  heros: map(int, PTCL_T_Sociaty_War_BorrowHero),
})) {}

export class PTCL_C_Sociaty_War_RoleReceiveBorrowOutHeroPrize extends struct(535, () => ({
  /** Unique id of the lent hero. */
  borrowHeroID: int64(),
})) {}

export class PTCL_S_Sociaty_War_RoleReceiveBorrowOutHeroPrize extends struct(1140, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_War_RoleResetBattle extends struct(537) {}
export class PTCL_S_Sociaty_War_RoleResetBattle extends struct(1142, () => ({ errorcode: int() })) {}

/**
 * `page` is built with `int(1)`, where other fields pass no argument; the three ranking requests
 * share this form.
 */
export class PTCL_C_Sociaty_War_RoleGetSociatyPlayerDamageRank extends struct(532, () => ({
  page: int(1),
})) {}

/**
 * `own` is a list although it concerns one player, so check that it has an entry before reading
 * the first. It is separate from `players`, which holds the page asked for.
 */
export class PTCL_S_Sociaty_War_RoleGetSociatyPlayerDamageRank extends struct(1137, () => ({
  errorcode: int(),
  page: int(),
  maxPage: int(),
  own: list(PTCL_T_Sociaty_War_PlayerRank),
  players: list(PTCL_T_Sociaty_War_PlayerRank),
})) {}

export class PTCL_C_Sociaty_War_RoleGetRoomPlayerDamageRank extends struct(530, () => ({ page: int(1) })) {}

/**
 * The same fields as the guild ranking under another record number. What differs is the range of
 * players, here those of the whole war room.
 */
export class PTCL_S_Sociaty_War_RoleGetRoomPlayerDamageRank extends struct(1135, () => ({
  errorcode: int(),
  page: int(),
  maxPage: int(),
  own: list(PTCL_T_Sociaty_War_PlayerRank),
  players: list(PTCL_T_Sociaty_War_PlayerRank),
})) {}

export class PTCL_C_Sociaty_War_RoleGetGradeSociatyRank extends struct(529, () => ({
  /** 6 or 7. */
  grade: int(),
  page: int(1),
})) {}

/**
 * The rows are guilds here, not players, and `own` is again a list that may have to be tested for
 * being empty.
 */
export class PTCL_S_Sociaty_War_RoleGetGradeSociatyRank extends struct(1134, () => ({
  errorcode: int(),
  page: int(),
  maxPage: int(),
  own: list(PTCL_T_Sociaty_War_SociatyRank),
  sociatys: list(PTCL_T_Sociaty_War_SociatyRank),
})) {}

export class PTCL_C_Sociaty_War_RoleGetTaskData extends struct(534) {}

export class PTCL_S_Sociaty_War_RoleGetTaskData extends struct(1139, () => ({
  errorcode: int(),
  bossDeathNum: int(),
  taskData: one(PTCL_T_Sociaty_War_TaskData),
})) {}

export class PTCL_C_Sociaty_War_RoleReceiveTaskPrize extends struct(536, () => ({ taskID: int() })) {}

/**
 * Returns `taskID`, so the task can be entered in the map of claimed tasks without asking for it
 * again.
 */
export class PTCL_S_Sociaty_War_RoleReceiveTaskPrize extends struct(1141, () => ({
  errorcode: int(),
  taskID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_War_RoleGetSociatyWarPlayer extends struct(533) {}

export class PTCL_S_Sociaty_War_RoleGetSociatyWarPlayer extends struct(1138, () => ({
  errorcode: int(),
  players: list(PTCL_T_Sociaty_WarPlayer),
})) {}

export class PTCL_C_Sociaty_GetBargainirgData extends struct(498) {}

/**
 * The bargaining replies name their result code `error`.
 */
export class PTCL_S_Sociaty_GetBargainirgData extends struct(1099, () => ({
  error: int(),
  data: one(PTCL_T_Sociaty_Bargainirg_Data),
})) {}

export class PTCL_C_Sociaty_Bargainirg extends struct(488) {}

export class PTCL_S_Sociaty_Bargainirg extends struct(1089, () => ({
  error: int(),
  data: one(PTCL_T_Sociaty_Bargainirg_Data),
})) {}

export class PTCL_C_Sociaty_BuyBargainirgGoods extends struct(489) {}

export class PTCL_S_Sociaty_BuyBargainirgGoods extends struct(1090, () => ({
  error: int(),
  data: one(PTCL_T_Sociaty_Bargainirg_Data),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Sociaty_Dinner_SyncData extends struct(491) {}

export class PTCL_S_Sociaty_Dinner_SyncData extends struct(1092, () => ({
  errCode: int(),
  data: one(PTCL_T_Sociaty_Dinner_Data),
})) {}

export class PTCL_C_Sociaty_Dinner_SetBeginTime extends struct(490, () => ({ timeId: int() })) {}

/**
 * Gives back the `timeId` of the request, the field that `PTCL_T_Sociaty_Dinner_Data` holds under
 * the same name.
 */
export class PTCL_S_Sociaty_Dinner_SetBeginTime extends struct(1091, () => ({
  errCode: int(),
  timeId: int(),
})) {}

export class PTCL_C_Sociaty_Dinner_Table_Create extends struct(492, () => ({
  /** Table kind. */
  tableId: int(),
})) {}

export class PTCL_S_Sociaty_Dinner_Table_Create extends struct(1093, () => ({
  errCode: int(),
  table: one(PTCL_T_Sociaty_Dinner_Table),
})) {}

export class PTCL_C_Sociaty_Dinner_Table_List extends struct(495) {}

export class PTCL_S_Sociaty_Dinner_Table_List extends struct(1096, () => ({
  errCode: int(),
  tables: list(PTCL_T_Sociaty_Dinner_Table),
})) {}

export class PTCL_C_Sociaty_Dinner_Table_Join extends struct(493, () => ({
  /** The table's unique id. */
  tableId: int(),
})) {}

export class PTCL_S_Sociaty_Dinner_Table_Join extends struct(1094, () => ({
  errCode: int(),
  table: one(PTCL_T_Sociaty_Dinner_Table),
})) {}

export class PTCL_C_Sociaty_Dinner_Table_Leave extends struct(494, () => ({
  /** The table's unique id. */
  tableId: int(),
})) {}

/**
 * `tableId` is the unique id from the request, so compare it with `tableUID` of the known tables
 * and not with their `tableId`.
 */
export class PTCL_S_Sociaty_Dinner_Table_Leave extends struct(1095, () => ({
  errCode: int(),
  tableId: int(),
})) {}

export class PTCL_C_Sociaty_ForeverResoundRankList extends struct(497) {}

export class PTCL_S_Sociaty_ForeverResoundRankList extends struct(1098, () => ({
  errCode: int(),
  rankList: list(PTCL_T_ForeverResound_Rank),
  totalScore: int(),
})) {}

export class PTCL_C_Sociaty_ForeverResoundLog extends struct(496, () => ({
  /** 0 guild, 1 own. */
  logType: int(),
})) {}

/**
 * `context` is the request record itself, nested in the reply. Its `logType` tells which list has
 * arrived, 0 for the guild's and 1 for the player's own, so two open requests can't be mixed up.
 */
export class PTCL_S_Sociaty_ForeverResoundLog extends struct(1097, () => ({
  errCode: int(),
  context: one(PTCL_C_Sociaty_ForeverResoundLog),
  logList: list(PTCL_T_ForeverResound_Log),
})) {}

/**
 * Message numbers run from 2000369 to 2000374 and from 12000001 to 12000055, apart from the
 * numbers given to `struct`. Signing in, for instance, is message 12000017 with record 522 going
 * out and 1123 coming back. Entries that fetch data use `request`, those that ask for a change use
 * `action`, and a `push` has a server record only. The order of the two records matters: first the
 * one sent, then the one received.
 */
export const sociaty = {
  Role_SociatyShop_OpenBox: action(2000369, PTCL_C_Role_SociatyShop_OpenBox, PTCL_S_Role_SociatyShop_OpenBox),
  Role_SociatyShop_ReceiveLuckyPrize: action(
    2000370,
    PTCL_C_Role_SociatyShop_ReceiveLuckyPrize,
    PTCL_S_Role_SociatyShop_ReceiveLuckyPrize,
  ),
  Role_ForeverResoundSync: request(2000371, PTCL_C_Role_ForeverResoundSync, PTCL_S_Role_ForeverResoundSync),
  Role_ForeverResoundSign: action(2000372, PTCL_C_Role_ForeverResoundSign, PTCL_S_Role_ForeverResoundSign),
  Role_ForeverResoundUpHero: action(
    2000373,
    PTCL_C_Role_ForeverResoundUpHero,
    PTCL_S_Role_ForeverResoundUpHero,
  ),
  Role_ForeverResoundUpGem: action(2000374, PTCL_C_Role_ForeverResoundUpGem, PTCL_S_Role_ForeverResoundUpGem),
  Sociaty_SynData: push(12000001, PTCL_S_Sociaty_SynData),
  Sociaty_RoleGetRecommendSociaty: request(
    12000002,
    PTCL_C_Sociaty_RoleGetRecommendSociaty,
    PTCL_S_Sociaty_RoleGetRecommendSociaty,
  ),
  Sociaty_RoleGetSociatyData: request(
    12000003,
    PTCL_C_Sociaty_RoleGetSociatyData,
    PTCL_S_Sociaty_RoleGetSociatyData,
  ),
  Sociaty_RoleGetSociatyApplyData: request(
    12000004,
    PTCL_C_Sociaty_RoleGetSociatyApplyData,
    PTCL_S_Sociaty_RoleGetSociatyApplyData,
  ),
  Sociaty_RoleGetSociatySignInData: request(
    12000005,
    PTCL_C_Sociaty_RoleGetSociatySignInData,
    PTCL_S_Sociaty_RoleGetSociatySignInData,
  ),
  Sociaty_RoleCreateSociaty: action(
    12000006,
    PTCL_C_Sociaty_RoleCreateSociaty,
    PTCL_S_Sociaty_RoleCreateSociaty,
  ),
  Sociaty_RoleJoinSociaty: action(12000007, PTCL_C_Sociaty_RoleJoinSociaty, PTCL_S_Sociaty_RoleJoinSociaty),
  Sociaty_RoleDispossApplyList: action(
    12000008,
    PTCL_C_Sociaty_RoleDispossApplyList,
    PTCL_S_Sociaty_RoleDispossApplyList,
  ),
  Sociaty_RoleLeaveSociaty: action(
    12000009,
    PTCL_C_Sociaty_RoleLeaveSociaty,
    PTCL_S_Sociaty_RoleLeaveSociaty,
  ),
  Sociaty_RoleKickPlayer: action(12000010, PTCL_C_Sociaty_RoleKickPlayer, PTCL_S_Sociaty_RoleKickPlayer),
  Sociaty_RoleModifySociaty: action(
    12000011,
    PTCL_C_Sociaty_RoleModifySociaty,
    PTCL_S_Sociaty_RoleModifySociaty,
  ),
  Sociaty_RoleChangeJob: action(12000012, PTCL_C_Sociaty_RoleChangeJob, PTCL_S_Sociaty_RoleChangeJob),
  Sociaty_RoleDonate: action(12000013, PTCL_C_Sociaty_RoleDonate, PTCL_S_Sociaty_RoleDonate),
  Sociaty_RoleInvite: action(12000014, PTCL_C_Sociaty_RoleInvite, PTCL_S_Sociaty_RoleInvite),
  Sociaty_RoleDispossInviteList: action(
    12000015,
    PTCL_C_Sociaty_RoleDispossInviteList,
    PTCL_S_Sociaty_RoleDispossInviteList,
  ),
  Sociaty_RoleGetInviteData: request(
    12000016,
    PTCL_C_Sociaty_RoleGetInviteData,
    PTCL_S_Sociaty_RoleGetInviteData,
  ),
  Sociaty_RoleSignIn: action(12000017, PTCL_C_Sociaty_RoleSignIn, PTCL_S_Sociaty_RoleSignIn),
  Sociaty_RoleReceiveSignInPrize: action(
    12000018,
    PTCL_C_Sociaty_RoleReceiveSignInPrize,
    PTCL_S_Sociaty_RoleReceiveSignInPrize,
  ),
  Sociaty_RoleGetChatData: request(12000019, PTCL_C_Sociaty_RoleGetChatData, PTCL_S_Sociaty_RoleGetChatData),
  Sociaty_SociatyAddLog: push(12000020, PTCL_S_Sociaty_SociatyAddLog),
  Sociaty_SendFightLog: push(12000021, PTCL_S_Sociaty_SendFightLog),
  Sociaty_SynRoleJobChange: push(12000022, PTCL_S_Sociaty_SynRoleJobChange),
  Sociaty_RoleGetSociatyBoxData: request(
    12000023,
    PTCL_C_Sociaty_RoleGetSociatyBoxData,
    PTCL_S_Sociaty_RoleGetSociatyBoxData,
  ),
  Sociaty_RoleReceiveSociatyBoxPrize: action(
    12000024,
    PTCL_C_Sociaty_RoleReceiveSociatyBoxPrize,
    PTCL_S_Sociaty_RoleReceiveSociatyBoxPrize,
  ),
  Sociaty_RoleAddSociatyMsg: action(
    12000025,
    PTCL_C_Sociaty_RoleAddSociatyMsg,
    PTCL_S_Sociaty_RoleAddSociatyMsg,
  ),
  Sociaty_RoleGetWarPrizeData: request(
    12000026,
    PTCL_C_Sociaty_RoleGetWarPrizeData,
    PTCL_S_Sociaty_RoleGetWarPrizeData,
  ),
  Sociaty_RoleReceiveWarPrize: action(
    12000027,
    PTCL_C_Sociaty_RoleReceiveWarPrize,
    PTCL_S_Sociaty_RoleReceiveWarPrize,
  ),
  Sociaty_RoleGetShopOpenBoxLog: request(
    12000028,
    PTCL_C_Sociaty_RoleGetShopOpenBoxLog,
    PTCL_S_Sociaty_RoleGetShopOpenBoxLog,
  ),
  Sociaty_War_RoleGetData: request(12000029, PTCL_C_Sociaty_War_RoleGetData, PTCL_S_Sociaty_War_RoleGetData),
  Sociaty_War_RoleGetBossData: request(
    12000030,
    PTCL_C_Sociaty_War_RoleGetBossData,
    PTCL_S_Sociaty_War_RoleGetBossData,
  ),
  Sociaty_War_RoleGetBossFightLog: request(
    12000031,
    PTCL_C_Sociaty_War_RoleGetBossFightLog,
    PTCL_S_Sociaty_War_RoleGetBossFightLog,
  ),
  /** The request is a nested record. */
  Sociaty_War_RoleSetBattleArray: action(
    12000032,
    PTCL_T_Sociaty_War_SetBattleArray,
    PTCL_S_Sociaty_War_RoleSetBattleArray,
  ),
  Sociaty_War_RoleGetSociatyBorrowHero: request(
    12000033,
    PTCL_C_Sociaty_War_RoleGetSociatyBorrowHero,
    PTCL_S_Sociaty_War_RoleGetSociatyBorrowHero,
  ),
  Sociaty_War_RoleBorrowHeroFromSociaty: action(
    12000034,
    PTCL_C_Sociaty_War_RoleBorrowHeroFromSociaty,
    PTCL_S_Sociaty_War_RoleBorrowHeroFromSociaty,
  ),
  Sociaty_War_RoleGetBorrowOutHeroData: request(
    12000035,
    PTCL_C_Sociaty_War_RoleGetBorrowOutHeroData,
    PTCL_S_Sociaty_War_RoleGetBorrowOutHeroData,
  ),
  Sociaty_War_RoleBorrowOutHero: action(
    12000036,
    PTCL_C_Sociaty_War_RoleBorrowOutHero,
    PTCL_S_Sociaty_War_RoleBorrowOutHero,
  ),
  Sociaty_War_RoleReceiveBorrowOutHeroPrize: action(
    12000037,
    PTCL_C_Sociaty_War_RoleReceiveBorrowOutHeroPrize,
    PTCL_S_Sociaty_War_RoleReceiveBorrowOutHeroPrize,
  ),
  Sociaty_War_RoleResetBattle: action(
    12000038,
    PTCL_C_Sociaty_War_RoleResetBattle,
    PTCL_S_Sociaty_War_RoleResetBattle,
  ),
  Sociaty_War_RoleGetSociatyPlayerDamageRank: request(
    12000039,
    PTCL_C_Sociaty_War_RoleGetSociatyPlayerDamageRank,
    PTCL_S_Sociaty_War_RoleGetSociatyPlayerDamageRank,
  ),
  Sociaty_War_RoleGetRoomPlayerDamageRank: request(
    12000040,
    PTCL_C_Sociaty_War_RoleGetRoomPlayerDamageRank,
    PTCL_S_Sociaty_War_RoleGetRoomPlayerDamageRank,
  ),
  Sociaty_War_RoleGetGradeSociatyRank: request(
    12000041,
    PTCL_C_Sociaty_War_RoleGetGradeSociatyRank,
    PTCL_S_Sociaty_War_RoleGetGradeSociatyRank,
  ),
  Sociaty_War_RoleGetTaskData: request(
    12000042,
    PTCL_C_Sociaty_War_RoleGetTaskData,
    PTCL_S_Sociaty_War_RoleGetTaskData,
  ),
  Sociaty_War_RoleReceiveTaskPrize: action(
    12000043,
    PTCL_C_Sociaty_War_RoleReceiveTaskPrize,
    PTCL_S_Sociaty_War_RoleReceiveTaskPrize,
  ),
  Sociaty_War_RoleGetSociatyWarPlayer: request(
    12000044,
    PTCL_C_Sociaty_War_RoleGetSociatyWarPlayer,
    PTCL_S_Sociaty_War_RoleGetSociatyWarPlayer,
  ),
  Sociaty_GetBargainirgData: request(
    12000045,
    PTCL_C_Sociaty_GetBargainirgData,
    PTCL_S_Sociaty_GetBargainirgData,
  ),
  Sociaty_Bargainirg: action(12000046, PTCL_C_Sociaty_Bargainirg, PTCL_S_Sociaty_Bargainirg),
  Sociaty_BuyBargainirgGoods: action(
    12000047,
    PTCL_C_Sociaty_BuyBargainirgGoods,
    PTCL_S_Sociaty_BuyBargainirgGoods,
  ),
  Sociaty_Dinner_SyncData: request(12000048, PTCL_C_Sociaty_Dinner_SyncData, PTCL_S_Sociaty_Dinner_SyncData),
  Sociaty_Dinner_SetBeginTime: action(
    12000049,
    PTCL_C_Sociaty_Dinner_SetBeginTime,
    PTCL_S_Sociaty_Dinner_SetBeginTime,
  ),
  Sociaty_Dinner_Table_Create: action(
    12000050,
    PTCL_C_Sociaty_Dinner_Table_Create,
    PTCL_S_Sociaty_Dinner_Table_Create,
  ),
  Sociaty_Dinner_Table_List: request(
    12000051,
    PTCL_C_Sociaty_Dinner_Table_List,
    PTCL_S_Sociaty_Dinner_Table_List,
  ),
  Sociaty_Dinner_Table_Join: action(
    12000052,
    PTCL_C_Sociaty_Dinner_Table_Join,
    PTCL_S_Sociaty_Dinner_Table_Join,
  ),
  Sociaty_Dinner_Table_Leave: action(
    12000053,
    PTCL_C_Sociaty_Dinner_Table_Leave,
    PTCL_S_Sociaty_Dinner_Table_Leave,
  ),
  Sociaty_ForeverResoundRankList: request(
    12000054,
    PTCL_C_Sociaty_ForeverResoundRankList,
    PTCL_S_Sociaty_ForeverResoundRankList,
  ),
  Sociaty_ForeverResoundLog: request(
    12000055,
    PTCL_C_Sociaty_ForeverResoundLog,
    PTCL_S_Sociaty_ForeverResoundLog,
  ),
}

/**
 * Built from the same table as the receiving side below, so a new message needs one entry above
 * and no second list to keep in step.
 */
export const SendSociaty = sender(sociaty)
export const RecieveSociaty = receiver(sociaty)
