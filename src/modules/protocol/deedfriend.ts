/*
 * Declares the structures and ids of the messages about bonded friends and derives the sender and
 * the receiver from one table, `deedfriend`. The server pushes the share data unasked, while
 * binding a master and taking either prize are actions that the player waits for. Their replies
 * carry an error code, and those for prizes also a list of rewards. Fields travel in the order of
 * their declaration, so reordering them changes the format.
 */
import { action, push, receiver, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'
import { PTCL_T_Reward } from './records'

// Bonded friends.

export class PTCL_T_Role_ShareData extends struct(1495, () => ({
  masterID: int64(),
  daySharePrizeNum: int(),
  /** Role id to the bonded friend. */
  friends: map(int64, PTCL_T_Role_ShareFriend),
})) {}

/**
 * The class above names this one before it exists. That works because the function given to
 * `struct` runs only when a structure is made or its fields are learned.
 */
export class PTCL_T_Role_ShareFriend extends struct(1496, () => ({
  headFrameID: int(),
  headID: int(),
  headUrl: text(),
  nickName: text(),
  maxScore: int(),
  isSharePrize: flag(),
  /** Rank prizes taken. */
  rankPrize: map(int, int),
})) {}

export class PTCL_S_Role_SynShareData extends struct(1053, () => ({
  shareData: one(PTCL_T_Role_ShareData),
})) {}

/**
 * The id goes out as text here, though `PTCL_T_Role_ShareData` holds it as an `Int64`.
 */
export class PTCL_C_Role_ShareBindMaster extends struct(449, () => ({ masterID: text() })) {}
export class PTCL_S_Role_ShareBindMaster extends struct(1022, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ShareReceiveSharePrize extends struct(452, () => ({ shareRoleID: int64() })) {}

export class PTCL_S_Role_ShareReceiveSharePrize extends struct(1024, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ShareReceiveRankPrize extends struct(451, () => ({
  shareRoleID: int64(),
  prizeID: int(),
})) {}

export class PTCL_S_Role_ShareReceiveRankPrize extends struct(1023, () => ({
  errorcode: int(),
  prizeID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const deedfriend = {
  Role_SynShareData: push(2000020, PTCL_S_Role_SynShareData),
  Role_ShareBindMaster: action(2000078, PTCL_C_Role_ShareBindMaster, PTCL_S_Role_ShareBindMaster),
  Role_ShareReceiveSharePrize: action(
    2000079,
    PTCL_C_Role_ShareReceiveSharePrize,
    PTCL_S_Role_ShareReceiveSharePrize,
  ),
  Role_ShareReceiveRankPrize: action(
    2000080,
    PTCL_C_Role_ShareReceiveRankPrize,
    PTCL_S_Role_ShareReceiveRankPrize,
  ),
}

export const SendDeedFriend = sender(deedfriend)
export const RecieveDeedFriend = receiver(deedfriend)
