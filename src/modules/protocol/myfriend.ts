import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'

// Friends.

export const FriendRefusal = {
  nobody: 1,
  /** The own list. */
  full: 2,
  othersFull: 3,
  /** The other player takes no applications. */
  closed: 4,
  already: 5,
  blocked: 6,
  score: 7,
  oneself: 8,
  noApplication: 9,
} as const

export class PTCL_T_Friend_Base extends struct(1329, () => ({
  roleID: int64(),
  showID: text(),
  nickName: text(),
  isOnline: flag(),
  offlineTime: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  score: int(),
  applyTime: int(),
  sociatyName: text(),
  sex: int(),
})) {}

export class PTCL_C_Friend_GetGoodFriend extends struct(230) {}

export class PTCL_S_Friend_GetGoodFriend extends struct(788, () => ({
  errorcode: int(),
  friends: map(text, PTCL_T_Friend_Base),
})) {}

export class PTCL_C_Friend_GetBlackList extends struct(229) {}

export class PTCL_S_Friend_GetBlackList extends struct(787, () => ({
  errorcode: int(),
  blacklist: map(text, PTCL_T_Friend_Base),
})) {}

export class PTCL_C_Friend_GetApplyData extends struct(228) {}

export class PTCL_S_Friend_GetApplyData extends struct(786, () => ({
  errorcode: int(),
  /** Show id to record. */
  applys: map(text, PTCL_T_Friend_Base),
  recommends: map(text, PTCL_T_Friend_Base),
})) {}

export class PTCL_C_Friend_SetApplyOpen extends struct(231, () => ({ isOpen: flag() })) {}
export class PTCL_S_Friend_SetApplyOpen extends struct(789, () => ({ errorcode: int(), isOpen: flag() })) {}

export class PTCL_C_Friend_ApplyFriend extends struct(223, () => ({ showID: text() })) {}
export class PTCL_S_Friend_ApplyFriend extends struct(778, () => ({ errorcode: int(), showID: text() })) {}

export class PTCL_C_Friend_AgreeApply extends struct(222, () => ({ showID: text() })) {}

export class PTCL_S_Friend_AgreeApply extends struct(777, () => ({
  errorcode: int(),
  showID: text(),
  friend: one(PTCL_T_Friend_Base),
})) {}

export class PTCL_C_Friend_DelApply extends struct(225, () => ({ showID: text() })) {}
export class PTCL_S_Friend_DelApply extends struct(783, () => ({ errorcode: int(), showID: text() })) {}

export class PTCL_C_Friend_DelAllApply extends struct(224) {}
export class PTCL_S_Friend_DelAllApply extends struct(782, () => ({ errorcode: int() })) {}

export class PTCL_C_Friend_DelFriend extends struct(227, () => ({ showID: text() })) {}
export class PTCL_S_Friend_DelFriend extends struct(785, () => ({ errorcode: int(), showID: text() })) {}

export class PTCL_C_Friend_AddBlackList extends struct(221, () => ({ showID: text() })) {}
export class PTCL_S_Friend_AddBlackList extends struct(776, () => ({ errorcode: int(), showID: text() })) {}

export class PTCL_C_Friend_DelBlackList extends struct(226, () => ({ showID: text() })) {}
export class PTCL_S_Friend_DelBlackList extends struct(784, () => ({ errorcode: int(), showID: text() })) {}

export class PTCL_S_Friend_SynLoginData extends struct(790, () => ({
  applyNum: int(),
  isOpen: flag(),
  /** Show ids. */
  blacklist: list(text),
})) {}

export class PTCL_S_Friend_BeApplyFriend extends struct(780, () => ({ friend: one(PTCL_T_Friend_Base) })) {}

export class PTCL_S_Friend_BeAgreeApply extends struct(779, () => ({ friend: one(PTCL_T_Friend_Base) })) {}

export class PTCL_S_Friend_BeDelFriend extends struct(781, () => ({ showID: text() })) {}

export const myfriend = {
  Friend_GetGoodFriend: request(7000002, PTCL_C_Friend_GetGoodFriend, PTCL_S_Friend_GetGoodFriend),
  Friend_GetBlackList: request(7000003, PTCL_C_Friend_GetBlackList, PTCL_S_Friend_GetBlackList),
  Friend_GetApplyData: request(7000004, PTCL_C_Friend_GetApplyData, PTCL_S_Friend_GetApplyData),
  Friend_SetApplyOpen: request(7000005, PTCL_C_Friend_SetApplyOpen, PTCL_S_Friend_SetApplyOpen),
  Friend_ApplyFriend: request(7000006, PTCL_C_Friend_ApplyFriend, PTCL_S_Friend_ApplyFriend),
  Friend_AgreeApply: request(7000008, PTCL_C_Friend_AgreeApply, PTCL_S_Friend_AgreeApply),
  Friend_DelApply: request(7000010, PTCL_C_Friend_DelApply, PTCL_S_Friend_DelApply),
  Friend_DelAllApply: action(7000011, PTCL_C_Friend_DelAllApply, PTCL_S_Friend_DelAllApply),
  Friend_DelFriend: action(7000012, PTCL_C_Friend_DelFriend, PTCL_S_Friend_DelFriend),
  Friend_AddBlackList: action(7000014, PTCL_C_Friend_AddBlackList, PTCL_S_Friend_AddBlackList),
  Friend_DelBlackList: action(7000015, PTCL_C_Friend_DelBlackList, PTCL_S_Friend_DelBlackList),
  Friend_SynLoginData: push(7000016, PTCL_S_Friend_SynLoginData),
  Friend_BeApplyFriend: push(7000017, PTCL_S_Friend_BeApplyFriend),
  Friend_BeAgreeApply: push(7000018, PTCL_S_Friend_BeAgreeApply),
  Friend_BeDelFriend: push(7000019, PTCL_S_Friend_BeDelFriend),
}

export const SendMyFriend = sender(myfriend)
export const RecieveMyFriend = receiver(myfriend)
