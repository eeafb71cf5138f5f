/*
 * Describes the messages about tasks, their boxes and the counters behind them. Two pushes bring
 * task state, while the other entries in the table send a claim, a count, a replacement or a
 * reset. Nearly all replies hold a code alone, so the resulting task state has to be read from
 * elsewhere; the batch claim is the exception and also lists rewards. The table must stay below
 * the classes because it reads them as soon as it is built.
 */
import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, list, map, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Tasks.

export class PTCL_T_Role_TaskBox extends struct(1497, () => ({ bTake: flag() })) {}

export class PTCL_T_Role_TaskData extends struct(1498, () => ({
  taskID: int(),
  /** 0 open, 1 finished, 2 taken. */
  taskState: int(),
  taskCount: int(),
  extraState: int(),
})) {}

/**
 * The fields are given by a function because PTCL_T_Role_TaskGroup is declared further down;
 * reading it while this class is being defined would throw. A box's taken flag sits deep in here:
 * taskgroup by key, then boxs by key, then bTake.
 */
export class PTCL_T_Role_TaskExtraData extends struct(1499, () => ({
  taskgroup: map(int, PTCL_T_Role_TaskGroup),
  randTaskHistory: list(int),
  replaceRandTaskNum: int(),
  randTask: list(int),
})) {}

export class PTCL_T_Role_TaskGroup extends struct(1500, () => ({ boxs: map(int, PTCL_T_Role_TaskBox) })) {}

/**
 * The two lists differ in kind: changeTask holds whole task records, deleteTask holds bare ids. A
 * handler has to work through both.
 */
export class PTCL_S_Role_SynTaskData extends struct(1055, () => ({
  changeTask: list(PTCL_T_Role_TaskData),
  deleteTask: list(int),
})) {}

export class PTCL_S_Role_SynTaskExtraData extends struct(1056, () => ({
  _data: one(PTCL_T_Role_TaskExtraData),
})) {}

/**
 * Claims a single task; several at once go through PTCL_C_Role_BatchTaskGetPrize, which has no
 * isExtra flag.
 */
export class PTCL_C_Role_TakeTask extends struct(471, () => ({ taskID: int(), isExtra: flag() })) {}
export class PTCL_S_Role_TakeTask extends struct(1074, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ClientTaskAddCount extends struct(286, () => ({ count: int(), taskID: int() })) {}
export class PTCL_S_Role_ClientTaskAddCount extends struct(851, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ClientTaskAddAdvert extends struct(285, () => ({
  advertID: int(),
  isRealPlay: flag(),
})) {}

export class PTCL_S_Role_ClientTaskAddAdvert extends struct(850, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_TakeTaskBox extends struct(472, () => ({ boxID: int(), groupType: int() })) {}
export class PTCL_S_Role_TakeTaskBox extends struct(1075, () => ({ errorcode: int() })) {}

/**
 * Takes an index, unlike PTCL_C_Role_TakeTask, which takes a task id. The two must not be swapped,
 * as both are plain ints.
 */
export class PTCL_C_Role_ReplaceRandTask extends struct(427, () => ({ taskIndex: int() })) {}
export class PTCL_S_Role_ReplaceRandTask extends struct(998, () => ({ errorcode: int() })) {}

/**
 * Has no reply struct, so its table entry passes only the number and this class.
 */
export class PTCL_C_Role_ClientBeginAdvert extends struct(281, () => ({ advertID: int() })) {}

/**
 * Same shape as PTCL_C_Role_ClientTaskAddCount, but the count goes to a group id instead of a task
 * id.
 */
export class PTCL_C_Role_ClientTaskAddGroupCount extends struct(287, () => ({
  count: int(),
  groupID: int(),
})) {}

export class PTCL_S_Role_ClientTaskAddGroupCount extends struct(852, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_BatchTaskGetPrize extends struct(265, () => ({
  /** Task ids. */
  tasks: list(int),
})) {}

/**
 * The code is named errCode here and in the season reset reply, while the other replies in this
 * group use errorcode. Shared error handling has to read the right name.
 */
export class PTCL_S_Role_BatchTaskGetPrize extends struct(827, () => ({
  errCode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_SeasonChallengeTaskReset extends struct(433, () => ({ seasonID: int() })) {}
export class PTCL_S_Role_SeasonChallengeTaskReset extends struct(1005, () => ({ errCode: int() })) {}

export const task = {
  Role_SynTaskData: push(2000009, PTCL_S_Role_SynTaskData),
  Role_SynTaskExtraData: push(2000010, PTCL_S_Role_SynTaskExtraData),
  Role_TakeTask: action(2000028, PTCL_C_Role_TakeTask, PTCL_S_Role_TakeTask),
  Role_ClientTaskAddCount: request(2000029, PTCL_C_Role_ClientTaskAddCount, PTCL_S_Role_ClientTaskAddCount),
  Role_ClientTaskAddAdvert: request(
    2000030,
    PTCL_C_Role_ClientTaskAddAdvert,
    PTCL_S_Role_ClientTaskAddAdvert,
  ),
  Role_TakeTaskBox: action(2000031, PTCL_C_Role_TakeTaskBox, PTCL_S_Role_TakeTaskBox),
  Role_ReplaceRandTask: action(2000040, PTCL_C_Role_ReplaceRandTask, PTCL_S_Role_ReplaceRandTask),
  Role_ClientBeginAdvert: request(2000090, PTCL_C_Role_ClientBeginAdvert),
  Role_ClientTaskAddGroupCount: request(
    2000225,
    PTCL_C_Role_ClientTaskAddGroupCount,
    PTCL_S_Role_ClientTaskAddGroupCount,
  ),
  Role_BatchTaskGetPrize: action(2000250, PTCL_C_Role_BatchTaskGetPrize, PTCL_S_Role_BatchTaskGetPrize),
  Role_SeasonChallengeTaskReset: action(
    2000254,
    PTCL_C_Role_SeasonChallengeTaskReset,
    PTCL_S_Role_SeasonChallengeTaskReset,
  ),
}

export const SendTask = sender(task)
export const RecieveTask = receiver(task)
