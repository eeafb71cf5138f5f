import { receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'

// Past fights.

export class PTCL_T_RoleShow extends struct(1445, () => ({
  roleID: int64(),
  showID: text(),
  bRobot: flag(),
  nickName: text(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  level: int(1),
  score: int(),
  maxScore: int(),
  battleWinNum: int(),
  battleLostNum: int(),
  cooperationMaxRound: int(),
  sociatyName: text(),
  sex: int(),
  heros: map(int, PTCL_T_RoleShow_Hero),
  gems: map(int, PTCL_T_RoleShow_Gem),
})) {}

export class PTCL_T_RoleShow_Gem extends struct(1446, () => ({
  gemID: int(),
  gemLevel: int(),
  gemStar: int(),
})) {}

export class PTCL_T_RoleShow_Hero extends struct(1447, () => ({
  heroID: int(),
  heroLevel: int(),
  heroSkinGroupID: int(),
})) {}

export class PTCL_T_FightRecord_Battle extends struct(1608, () => ({
  fightType: int(),
  isWin: flag(),
  score: int(),
  scoreChange: int(),
  fightTime: int(),
  roleInfo: map(int64, PTCL_T_FightRecord_Role),
})) {}

export class PTCL_T_FightRecord_Cooperation extends struct(1609, () => ({
  fightType: int(),
  round: int(),
  roleIdentity: int(),
  fightTime: int(),
  roleInfo: map(int64, PTCL_T_FightRecord_Role),
})) {}

export class PTCL_T_FightRecord_Role extends struct(1610, () => ({
  totalHarm: int64(),
  showData: one(PTCL_T_RoleShow),
})) {}

export class PTCL_C_Role_Get_Fight_Record_Battle extends struct(342) {}

export class PTCL_S_Role_Get_Fight_Record_Battle extends struct(911, () => ({
  errorcode: int(),
  record: list(PTCL_T_FightRecord_Battle),
})) {}

export class PTCL_C_Role_Get_Fight_Record_Cooperation extends struct(343) {}

export class PTCL_S_Role_Get_Fight_Record_Cooperation extends struct(912, () => ({
  errorcode: int(),
  record: list(PTCL_T_FightRecord_Cooperation),
})) {}

export const fightlog = {
  Role_Get_Fight_Record_Battle: request(
    2000081,
    PTCL_C_Role_Get_Fight_Record_Battle,
    PTCL_S_Role_Get_Fight_Record_Battle,
  ),
  Role_Get_Fight_Record_Cooperation: request(
    2000082,
    PTCL_C_Role_Get_Fight_Record_Cooperation,
    PTCL_S_Role_Get_Fight_Record_Cooperation,
  ),
}

export const SendFightLog = sender(fightlog)
export const RecieveFightLog = receiver(fightlog)
