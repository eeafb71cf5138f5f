import { push, receiver, request, sender } from './data/messages'
import { int, int64, list, map, struct, text } from './data/struct'
import { PTCL_T_HeroIndexData } from './records'

// Competitions in groups.

export class PTCL_T_GroupMatch_Data extends struct(1331, () => ({
  roomGroup: int(),
  roomID: int(),
  beginTime: int(),
  endTime: int(),
  enterEndTime: int(),
  openStage: int(),
  /** Own rank. */
  number: int(),
  percent: int(),
  maxPercent: int(),
  /** Task group to its tasks. */
  taskData: map(int, PTCL_T_GroupMatch_TaskGroup),
})) {}

export class PTCL_T_GroupMatch_Role extends struct(1332, () => ({
  roleID: int64(),
  nickName: text(),
  sex: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  sociatyName: text(),
  maxScore: int(),
  totalExp: int(),
  heroNum: int(),
  heroMaterials: int(),
  heros: map(int, PTCL_T_HeroIndexData),
})) {}

export class PTCL_T_GroupMatch_Task extends struct(1333, () => ({ taskID: int() })) {}

export class PTCL_T_GroupMatch_TaskGroup extends struct(1334, () => ({
  tasks: list(PTCL_T_GroupMatch_Task),
})) {}

export class PTCL_S_GroupMatch_GetGroupMatchData extends struct(791, () => ({
  errrocode: int(),
  /** Room group to its match. */
  groupMatch: map(int, PTCL_T_GroupMatch_Data),
})) {}

export class PTCL_C_GroupMatch_GetRoomInfo extends struct(232, () => ({ groupID: int(), page: int() })) {}

export class PTCL_S_GroupMatch_GetRoomInfo extends struct(792, () => ({
  errrocode: int(),
  roomGroup: int(),
  roomID: int(),
  beginTime: int(),
  endTime: int(),
  enterEndTime: int(),
  page: int(),
  maxPage: int(),
  ownRank: int(-1),
  overstepPre: int(),
  maxOverstepPre: int(),
  roleVec: list(PTCL_T_GroupMatch_Role),
})) {}

export class PTCL_S_GroupMatch_GroupMatchEnd extends struct(793, () => ({ roomGroup: int() })) {}

export const groupmatch = {
  GroupMatch_GetGroupMatchData: push(11000001, PTCL_S_GroupMatch_GetGroupMatchData),
  GroupMatch_GetRoomInfo: request(11000002, PTCL_C_GroupMatch_GetRoomInfo, PTCL_S_GroupMatch_GetRoomInfo),
  GroupMatch_GroupMatchEnd: push(11000003, PTCL_S_GroupMatch_GroupMatchEnd),
}

export const SendGroupMatch = sender(groupmatch)
export const RecieveGroupMatch = receiver(groupmatch)
