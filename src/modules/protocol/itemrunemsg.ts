import { action, receiver, sender } from './data/messages'
import { int, list, map, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Runes and rune stones.

export class PTCL_C_Role_BattleRuneAllDown extends struct(275) {}
export class PTCL_S_Role_BattleRuneAllDown extends struct(837, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_GemConvert extends struct(328) {}
export class PTCL_S_Role_GemConvert extends struct(897, () => ({ errCode: int() })) {}

export class PTCL_C_Role_BattleArrayGemUp extends struct(269, () => ({
  arrayID: int(),
  /** Slot id to stone id (item id). */
  gems: map(int, int),
})) {}

export class PTCL_S_Role_BattleArrayGemUp extends struct(831, () => ({ errorCode: int() })) {}

export class PTCL_C_Role_BattleArrayGemDown extends struct(268, () => ({
  arrayID: int(),
  /** Slot ids. */
  indexs: list(int),
})) {}

export class PTCL_S_Role_BattleArrayGemDown extends struct(830, () => ({ errorCode: int() })) {}

export class PTCL_C_Role_ItemGemComposite extends struct(354, () => ({
  /** Stone id to count. */
  gems: map(int, int),
})) {}

export class PTCL_S_Role_ItemGemComposite extends struct(926, () => ({
  errorCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ItemGemRefinement extends struct(355, () => ({
  /** Stone id (item id). */
  gemID: int(),
})) {}

export class PTCL_S_Role_ItemGemRefinement extends struct(927, () => ({
  errorCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ItemGemAllDown extends struct(353) {}
export class PTCL_S_Role_ItemGemAllDown extends struct(925, () => ({ errorCode: int() })) {}

export const itemrunemsg = {
  Role_BattleRuneAllDown: action(2000177, PTCL_C_Role_BattleRuneAllDown, PTCL_S_Role_BattleRuneAllDown),
  Role_GemConvert: action(2000267, PTCL_C_Role_GemConvert, PTCL_S_Role_GemConvert),
  Role_BattleArrayGemUp: action(2000268, PTCL_C_Role_BattleArrayGemUp, PTCL_S_Role_BattleArrayGemUp),
  Role_BattleArrayGemDown: action(2000269, PTCL_C_Role_BattleArrayGemDown, PTCL_S_Role_BattleArrayGemDown),
  Role_ItemGemComposite: action(2000270, PTCL_C_Role_ItemGemComposite, PTCL_S_Role_ItemGemComposite),
  Role_ItemGemRefinement: action(2000271, PTCL_C_Role_ItemGemRefinement, PTCL_S_Role_ItemGemRefinement),
  Role_ItemGemAllDown: action(2000273, PTCL_C_Role_ItemGemAllDown, PTCL_S_Role_ItemGemAllDown),
}

export const SendItemRuneMsg = sender(itemrunemsg)
export const RecieveItemRuneMsg = receiver(itemrunemsg)
