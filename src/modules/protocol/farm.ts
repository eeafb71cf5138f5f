import { action, receiver, request, sender } from './data/messages'
import { flag, int, list, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// The farm.

/** The `expireCD` of land that stays the player's own. */
export const FOR_EVER = -1

export class PTCL_T_Role_Farmland extends struct(1463, () => ({
  farmlandID: int(),
  /** Seconds, or `FOR_EVER`. */
  expireCD: int(),
  isPlanting: flag(),
  isRechargeLock: flag(),
  isHaveCrops: flag(),
  itemID: int(),
  nextPrizeCD: int(),
  prizeNum: int(),
  prizeMaxNum: int(),
  prize: list(PTCL_T_Reward),
  solePrize: list(PTCL_T_Reward),
  dayADNum: int(),
  acceleratTime: int(),
})) {}

export class PTCL_C_Role_GetFarmData extends struct(333) {}
export class PTCL_S_Role_GetFarmData extends struct(902, () => ({ farmland: list(PTCL_T_Role_Farmland) })) {}

export class PTCL_C_Role_FarmPlant extends struct(315, () => ({
  farmlandID: int(),
  /** Crop seed. */
  itemID: int(),
})) {}

export class PTCL_S_Role_FarmPlant extends struct(881, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_FarmHarvest extends struct(314, () => ({ farmlandID: int(), isExtra: flag() })) {}
export class PTCL_S_Role_FarmHarvest extends struct(880, () => ({ errorcode: int(), isExtra: flag() })) {}

export class PTCL_C_Role_FarmRootOut extends struct(316, () => ({ farmlandID: int() })) {}
export class PTCL_S_Role_FarmRootOut extends struct(882, () => ({ errorcode: int(), farmlandID: int() })) {}

export class PTCL_C_Role_FarmFastPrize extends struct(313, () => ({ farmlandID: int(), isFree: flag() })) {}
export class PTCL_S_Role_FarmFastPrize extends struct(879, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_FarmFastByAD extends struct(312, () => ({ farmlandID: int() })) {}
export class PTCL_S_Role_FarmFastByAD extends struct(878, () => ({ errorcode: int(), farmlandID: int() })) {}

export const farm = {
  Role_GetFarmData: request(2000094, PTCL_C_Role_GetFarmData, PTCL_S_Role_GetFarmData),
  Role_FarmPlant: action(2000095, PTCL_C_Role_FarmPlant, PTCL_S_Role_FarmPlant),
  Role_FarmHarvest: action(2000096, PTCL_C_Role_FarmHarvest, PTCL_S_Role_FarmHarvest),
  Role_FarmRootOut: action(2000097, PTCL_C_Role_FarmRootOut, PTCL_S_Role_FarmRootOut),
  Role_FarmFastPrize: action(2000098, PTCL_C_Role_FarmFastPrize, PTCL_S_Role_FarmFastPrize),
  Role_FarmFastByAD: action(2000115, PTCL_C_Role_FarmFastByAD, PTCL_S_Role_FarmFastByAD),
}

export const SendFarm = sender(farm)
export const RecieveFarm = receiver(farm)
