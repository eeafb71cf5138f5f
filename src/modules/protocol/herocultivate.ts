import { action, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Heroes, battle arrays and equipment.

export class PTCL_T_HeroEquipUp extends struct(1358, () => ({
  targetHeroUUID: int64(),
  /** Equipment position to equipment unique id. */
  equip: map(int, int64),
})) {}

export class PTCL_C_Role_HeroLevelUp extends struct(351, () => ({ itemUUID: int64(), usePith: flag() })) {}
export class PTCL_S_Role_HeroLevelUp extends struct(918, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_BattleArraySetDefine extends struct(270, () => ({ arrayID: int() })) {}
export class PTCL_S_Role_BattleArraySetDefine extends struct(832, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_BattleArrayUp extends struct(271, () => ({
  arrayID: int(),
  arrayIndex: int(),
  itemUUID: int64(),
})) {}

export class PTCL_S_Role_BattleArrayUp extends struct(833, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_BattleArrayDown extends struct(267, () => ({ arrayID: int(), arrayIndex: int() })) {}
export class PTCL_S_Role_BattleArrayDown extends struct(829, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_BattleArrayChange extends struct(266, () => ({
  arrayID: int(),
  arrayIndex1: int(),
  arrayIndex2: int(),
})) {}

export class PTCL_S_Role_BattleArrayChange extends struct(828, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_MythHeroCall extends struct(391, () => ({
  /** Table id of the hero. */
  heroId: int(),
})) {}

export class PTCL_S_Role_MythHeroCall extends struct(957, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_EquipLevelUp extends struct(303, () => ({
  equipUUID: int64(),
  /** Food unique id to amount. */
  cost: map(int64, int),
})) {}

export class PTCL_S_Role_EquipLevelUp extends struct(868, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_EquipPosUp extends struct(307, () => ({
  targetHeroUUID: int64(),
  equipUUID: int64(),
  targetPos: int(),
})) {}

export class PTCL_S_Role_EquipPosUp extends struct(872, () => ({ errorcode: int(), equipUUID: int64() })) {}

export class PTCL_C_Role_EquipPosDown extends struct(306, () => ({ equipUUID: int64() })) {}
export class PTCL_S_Role_EquipPosDown extends struct(871, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_EquipPosAllUp extends struct(305, () => ({
  targetHeroUUID: int64(),
  /** Equipment position to equipment unique id. */
  equip: map(int, int64),
})) {}

export class PTCL_S_Role_EquipPosAllUp extends struct(870, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_EquipPosAllDown extends struct(304, () => ({ heroUUID: int64() })) {}
export class PTCL_S_Role_EquipPosAllDown extends struct(869, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_BatchEquipPosDown extends struct(263, () => ({
  /** Hero unique ids. */
  heros: list(int64),
})) {}

export class PTCL_S_Role_BatchEquipPosDown extends struct(825, () => ({ errCode: int() })) {}

export class PTCL_C_Role_BatchEquipPosUp extends struct(264, () => ({ equips: list(PTCL_T_HeroEquipUp) })) {}
export class PTCL_S_Role_BatchEquipPosUp extends struct(826, () => ({ errCode: int() })) {}

export class PTCL_C_Role_Equip_StarUp extends struct(309, () => ({
  equipUUID: int64(),
  /** Material unique id to count. */
  cost: map(int64, int),
})) {}

export class PTCL_S_Role_Equip_StarUp extends struct(874, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_Equip_StarUp),
})) {}

export class PTCL_C_Role_Equip_Reset extends struct(308, () => ({ equipUUID: int64() })) {}

export class PTCL_S_Role_Equip_Reset extends struct(873, () => ({
  errCode: int(),
  /** Materials given back. */
  restore: list(PTCL_T_Reward),
})) {}

export const herocultivate = {
  Role_HeroLevelUp: action(2000033, PTCL_C_Role_HeroLevelUp, PTCL_S_Role_HeroLevelUp),
  Role_BattleArraySetDefine: request(
    2000034,
    PTCL_C_Role_BattleArraySetDefine,
    PTCL_S_Role_BattleArraySetDefine,
  ),
  Role_BattleArrayUp: request(2000035, PTCL_C_Role_BattleArrayUp, PTCL_S_Role_BattleArrayUp),
  Role_BattleArrayDown: request(2000036, PTCL_C_Role_BattleArrayDown, PTCL_S_Role_BattleArrayDown),
  Role_BattleArrayChange: request(2000037, PTCL_C_Role_BattleArrayChange, PTCL_S_Role_BattleArrayChange),
  Role_MythHeroCall: action(2000212, PTCL_C_Role_MythHeroCall, PTCL_S_Role_MythHeroCall),
  Role_EquipLevelUp: action(2000245, PTCL_C_Role_EquipLevelUp, PTCL_S_Role_EquipLevelUp),
  Role_EquipPosUp: action(2000246, PTCL_C_Role_EquipPosUp, PTCL_S_Role_EquipPosUp),
  Role_EquipPosDown: action(2000247, PTCL_C_Role_EquipPosDown, PTCL_S_Role_EquipPosDown),
  Role_EquipPosAllUp: action(2000248, PTCL_C_Role_EquipPosAllUp, PTCL_S_Role_EquipPosAllUp),
  Role_EquipPosAllDown: action(2000249, PTCL_C_Role_EquipPosAllDown, PTCL_S_Role_EquipPosAllDown),
  Role_BatchEquipPosDown: action(2000251, PTCL_C_Role_BatchEquipPosDown, PTCL_S_Role_BatchEquipPosDown),
  Role_BatchEquipPosUp: action(2000252, PTCL_C_Role_BatchEquipPosUp, PTCL_S_Role_BatchEquipPosUp),
  Role_Equip_StarUp: action(2000255, PTCL_C_Role_Equip_StarUp, PTCL_S_Role_Equip_StarUp),
  Role_Equip_Reset: action(2000256, PTCL_C_Role_Equip_Reset, PTCL_S_Role_Equip_Reset),
}

export const SendHeroCultivate = sender(herocultivate)
export const RecieveHeroCultivate = receiver(herocultivate)
