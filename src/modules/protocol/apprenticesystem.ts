/*
 * Carries the dealings between masters and apprentices: identity, applications, agreement,
 * parting, graduation and tasks. Nearly all replies are built around one role record, which also
 * holds the role's task maps. Several actions have a twin whose name begins with Be, registered as
 * a push, with no error code because it answers no request. The table at the end joins client and
 * server messages by number, and both the sender and the receiver are made from it.
 */
import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'

// Masters and apprentices.

export class PTCL_T_Apprentice_Apply extends struct(1293, () => ({
  base: one(PTCL_T_Apprentice_Base),
  applyTime: int(),
})) {}

/**
 * PTCL_T_Apprentice_Apply above names this class before it is declared. That works because the
 * fields are given as an arrow function, which reads the name when it is called; a plain object
 * there would fail while the module loads. The same holds for apprenticeDataInfo here, whose class
 * comes next.
 */
export class PTCL_T_Apprentice_Base extends struct(1294, () => ({
  roleID: int64(),
  showID: text(),
  nickName: text(),
  sex: int(),
  /** 1 apprentice, 2 master. */
  apprenticeIdentity: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  score: int(),
  /** 0 none, 1 in a relation, 2 graduated. */
  apprenticeState: int(),
  isOnline: flag(),
  offlineTime: int(),
  apprenticeDataInfo: one(PTCL_T_Apprentice_DataInfo),
  lostTime: int(),
  level: int(),
  activeLeave: int(),
  passiveLeave: int(),
  /** 1 ordinary, 2 enlarged. */
  apprenticeStudentIdentity: int(),
})) {}

/**
 * The three maps share one value type, which holds nothing but taskState. The map in which a task
 * sits is therefore all that tells its kind, and merging them would lose it.
 */
export class PTCL_T_Apprentice_DataInfo extends struct(1295, () => ({
  message: text(),
  becomeTime: int(),
  timepos: int(),
  taskData: map(int, PTCL_T_Apprentice_Task),
  dayRefreshTaskData: map(int, PTCL_T_Apprentice_Task),
  electiveTaskData: map(int, PTCL_T_Apprentice_Task),
})) {}

/**
 * A present-day time in milliseconds is about 1,700,000,000,000, far beyond 32 bits, so these two
 * must not pass through bitwise operators or be compared with times in seconds.
 */
export class PTCL_T_Apprentice_History extends struct(1296, () => ({
  base: one(PTCL_T_Apprentice_Base),
  identity: int(),
  /** Milliseconds. */
  joinUTC: int64(),
  /** Milliseconds. */
  exitUTC: int64(),
})) {}

export class PTCL_T_Apprentice_Task extends struct(1297, () => ({ taskState: int() })) {}

/**
 * The three lists hold bare int64 values. PTCL_S_Apprentice_GetHistoryApprentice uses the same
 * three names for maps of history records, so code written for one does not fit the other.
 */
export class PTCL_S_Apprentice_SynLoginData extends struct(730, () => ({
  base: one(PTCL_T_Apprentice_Base),
  applyNum: int(),
  isApplyOpen: flag(),
  apprentice: list(int64),
  studyApprenticeData: list(int64),
  teacherApprenticeData: list(int64),
})) {}

export class PTCL_C_Apprentice_GetApprentice extends struct(169) {}

/**
 * selfbase and base have the same type, so swapping them passes the type check and shows up only
 * in the data.
 */
export class PTCL_S_Apprentice_GetApprentice extends struct(722, () => ({
  errorcode: int(),
  selfbase: one(PTCL_T_Apprentice_Base),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_GetApprenticeSimpleInfo extends struct(170, () => ({ showID: text() })) {}

export class PTCL_S_Apprentice_GetApprenticeSimpleInfo extends struct(723, () => ({
  errorcode: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_GetHistoryApprentice extends struct(171) {}

export class PTCL_S_Apprentice_GetHistoryApprentice extends struct(724, () => ({
  errorcode: int(),
  apprentice: map(int64, PTCL_T_Apprentice_History),
  studyApprenticeData: map(int64, PTCL_T_Apprentice_History),
  teacherApprenticeData: map(int64, PTCL_T_Apprentice_History),
})) {}

export class PTCL_C_Apprentice_SetIdentity extends struct(175, () => ({
  /** Active time period. */
  pos: int(),
  message: text(),
  /** 1 apprentice, 2 master. */
  identity: int(),
})) {}

export class PTCL_S_Apprentice_SetIdentity extends struct(728, () => ({
  errorcode: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

/**
 * Takes the same three fields as PTCL_C_Apprentice_SetIdentity, and its reply has the same shape
 * too, but it travels under its own message number.
 */
export class PTCL_C_Apprentice_SetMessageInfo extends struct(176, () => ({
  message: text(),
  pos: int(),
  identity: int(),
})) {}

export class PTCL_S_Apprentice_SetMessageInfo extends struct(729, () => ({
  errorcode: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_GetApplyData extends struct(168) {}

/**
 * Each value wraps the role record in base and adds applyTime, so the applicant's name is at
 * base.nickName and not on the value itself.
 */
export class PTCL_S_Apprentice_GetApplyData extends struct(721, () => ({
  errorcode: int(),
  masterApplys: map(int64, PTCL_T_Apprentice_Apply),
  apprenticeApplys: map(int64, PTCL_T_Apprentice_Apply),
})) {}

export class PTCL_C_Apprentice_SetApplyOpen extends struct(174, () => ({ isOpen: flag() })) {}

export class PTCL_S_Apprentice_SetApplyOpen extends struct(727, () => ({
  errorcode: int(),
  isOpen: flag(),
})) {}

/**
 * type describes the sender and not the role applied to: an apprentice who applies to a master
 * sends 1, although the other side is a 2.
 */
export class PTCL_C_Apprentice_ApplyApprentice extends struct(163, () => ({
  applyRoleShowID: text(),
  /** Own identity. */
  type: int(),
})) {}

/**
 * The role comes back as its showID alone; a handler that needs the name or level must have them
 * from elsewhere.
 */
export class PTCL_S_Apprentice_ApplyApprentice extends struct(710, () => ({
  errorcode: int(),
  applyRoleShowID: text(),
})) {}

/**
 * Brings the full role record, so the application can be shown without another request. applyTime
 * is not part of it, unlike in the entries of PTCL_S_Apprentice_GetApplyData.
 */
export class PTCL_S_Apprentice_BeApplyApprentice extends struct(714, () => ({
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_AgreeApply extends struct(162, () => ({
  agreeRoleShowID: text(),
  /** Own identity. */
  type: int(),
})) {}

export class PTCL_S_Apprentice_AgreeApply extends struct(709, () => ({
  errorcode: int(),
  selfbase: one(PTCL_T_Apprentice_Base),
  base: one(PTCL_T_Apprentice_Base),
})) {}

/**
 * Has the fields of PTCL_S_Apprentice_AgreeApply without the error code, so a handler shared by
 * both must not expect errorcode here.
 */
export class PTCL_S_Apprentice_BeAgreeApply extends struct(713, () => ({
  selfbase: one(PTCL_T_Apprentice_Base),
  base: one(PTCL_T_Apprentice_Base),
})) {}

/**
 * No role is named here: the sender's identity is the whole content, where
 * PTCL_C_Apprentice_DelApply names a single applicant.
 */
export class PTCL_C_Apprentice_DelAllApply extends struct(165, () => ({
  /** Own identity. */
  type: int(),
})) {}

export class PTCL_S_Apprentice_DelAllApply extends struct(718, () => ({ errorcode: int() })) {}

export class PTCL_C_Apprentice_DelApprentice extends struct(167, () => ({ apprenticeRoleShowID: text() })) {}

/**
 * activeLeave and passiveLeave occur twice in this reply, here and again inside base, so a reader
 * has to be clear about which pair is used.
 */
export class PTCL_S_Apprentice_DelApprentice extends struct(720, () => ({
  errorcode: int(),
  activeLeave: int(),
  passiveLeave: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_S_Apprentice_BeDelApprentice extends struct(716, () => ({
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_ApprenticeGraduation extends struct(164, () => ({
  apprenticeRoleShowID: text(),
  /** 1 or 2. */
  graduationType: int(),
})) {}

export class PTCL_S_Apprentice_ApprenticeGraduation extends struct(711, () => ({
  errorcode: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_S_Apprentice_BeApprenticeGraduation extends struct(715, () => ({
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_GetRecommendApprentice extends struct(172) {}

export class PTCL_S_Apprentice_GetRecommendApprentice extends struct(725, () => ({
  errorcode: int(),
  apprentice: list(PTCL_T_Apprentice_Base),
})) {}

/**
 * The other role is named by its int64 roleID, whereas parting and graduation name it by the text
 * showID. Both are fields of PTCL_T_Apprentice_Base, so take the one that the message asks for.
 */
export class PTCL_C_Apprentice_ReportApprenticeTaskInfo extends struct(173, () => ({
  taskID: int(),
  otherRoleID: int64(),
})) {}

export class PTCL_S_Apprentice_ReportApprenticeTaskInfo extends struct(726, () => ({
  errorcode: int(),
  taskID: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

/**
 * otherRoleID is not passed on; the role and its task maps have to be read from base.
 */
export class PTCL_S_Apprentice_BeReportApprenticeTaskInfo extends struct(717, () => ({
  taskID: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_C_Apprentice_AddStudentElectiveTask extends struct(161, () => ({
  taskID: int(),
  otherRoleID: int64(),
})) {}

/**
 * The reply returns taskID with a whole role record, in whose electiveTaskData the elective tasks
 * are held.
 */
export class PTCL_S_Apprentice_AddStudentElectiveTask extends struct(708, () => ({
  errorcode: int(),
  taskID: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

export class PTCL_S_Apprentice_BeAddStudentElectiveTask extends struct(712, () => ({
  taskID: int(),
  base: one(PTCL_T_Apprentice_Base),
})) {}

/**
 * Takes the int64 roleID, although applying and agreeing use showID. For an entry of the
 * application maps that is base.roleID.
 */
export class PTCL_C_Apprentice_DelApply extends struct(166, () => ({ applyRoleID: int64() })) {}

export class PTCL_S_Apprentice_DelApply extends struct(719, () => ({
  errorcode: int(),
  applyRoleID: int64(),
})) {}

/**
 * The numbers run without a gap from 15000001 to 15000023. Each push whose name has Be after the
 * prefix directly follows its action: 15000009 applies and 15000010 is its push, 15000014 parts
 * and 15000015 is its push. Struct numbers follow another order, so a new entry needs both numbers
 * given explicitly.
 */
export const apprenticesystem = {
  Apprentice_SynLoginData: push(15000001, PTCL_S_Apprentice_SynLoginData),
  Apprentice_GetApprentice: request(
    15000002,
    PTCL_C_Apprentice_GetApprentice,
    PTCL_S_Apprentice_GetApprentice,
  ),
  Apprentice_GetApprenticeSimpleInfo: action(
    15000003,
    PTCL_C_Apprentice_GetApprenticeSimpleInfo,
    PTCL_S_Apprentice_GetApprenticeSimpleInfo,
  ),
  Apprentice_GetHistoryApprentice: request(
    15000004,
    PTCL_C_Apprentice_GetHistoryApprentice,
    PTCL_S_Apprentice_GetHistoryApprentice,
  ),
  Apprentice_SetIdentity: action(15000005, PTCL_C_Apprentice_SetIdentity, PTCL_S_Apprentice_SetIdentity),
  Apprentice_SetMessageInfo: action(
    15000006,
    PTCL_C_Apprentice_SetMessageInfo,
    PTCL_S_Apprentice_SetMessageInfo,
  ),
  Apprentice_GetApplyData: request(15000007, PTCL_C_Apprentice_GetApplyData, PTCL_S_Apprentice_GetApplyData),
  Apprentice_SetApplyOpen: request(15000008, PTCL_C_Apprentice_SetApplyOpen, PTCL_S_Apprentice_SetApplyOpen),
  Apprentice_ApplyApprentice: action(
    15000009,
    PTCL_C_Apprentice_ApplyApprentice,
    PTCL_S_Apprentice_ApplyApprentice,
  ),
  Apprentice_BeApplyApprentice: push(15000010, PTCL_S_Apprentice_BeApplyApprentice),
  Apprentice_AgreeApply: action(15000011, PTCL_C_Apprentice_AgreeApply, PTCL_S_Apprentice_AgreeApply),
  Apprentice_BeAgreeApply: push(15000012, PTCL_S_Apprentice_BeAgreeApply),
  Apprentice_DelAllApply: action(15000013, PTCL_C_Apprentice_DelAllApply, PTCL_S_Apprentice_DelAllApply),
  Apprentice_DelApprentice: action(
    15000014,
    PTCL_C_Apprentice_DelApprentice,
    PTCL_S_Apprentice_DelApprentice,
  ),
  Apprentice_BeDelApprentice: push(15000015, PTCL_S_Apprentice_BeDelApprentice),
  Apprentice_ApprenticeGraduation: action(
    15000016,
    PTCL_C_Apprentice_ApprenticeGraduation,
    PTCL_S_Apprentice_ApprenticeGraduation,
  ),
  Apprentice_BeApprenticeGraduation: push(15000017, PTCL_S_Apprentice_BeApprenticeGraduation),
  Apprentice_GetRecommendApprentice: action(
    15000018,
    PTCL_C_Apprentice_GetRecommendApprentice,
    PTCL_S_Apprentice_GetRecommendApprentice,
  ),
  Apprentice_ReportApprenticeTaskInfo: action(
    15000019,
    PTCL_C_Apprentice_ReportApprenticeTaskInfo,
    PTCL_S_Apprentice_ReportApprenticeTaskInfo,
  ),
  Apprentice_BeReportApprenticeTaskInfo: push(15000020, PTCL_S_Apprentice_BeReportApprenticeTaskInfo),
  Apprentice_AddStudentElectiveTask: action(
    15000021,
    PTCL_C_Apprentice_AddStudentElectiveTask,
    PTCL_S_Apprentice_AddStudentElectiveTask,
  ),
  Apprentice_BeAddStudentElectiveTask: push(15000022, PTCL_S_Apprentice_BeAddStudentElectiveTask),
  Apprentice_DelApply: action(15000023, PTCL_C_Apprentice_DelApply, PTCL_S_Apprentice_DelApply),
}

export const SendApprenticeSystem = sender(apprenticesystem)
export const RecieveApprenticeSystem = receiver(apprenticesystem)
