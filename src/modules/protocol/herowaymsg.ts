import { action, push, receiver, request, sender } from './data/messages'
import { int, list, map, one, struct } from './data/struct'
import { PTCL_T_Activity_NewPlayer_Data, PTCL_T_Reward } from './records'

// The hero way and the new player's road.

export class PTCL_T_HeroLand_StarReward extends struct(1360, () => ({
  /** non-zero once taken. */
  state: int(),
})) {}

export class PTCL_C_Role_Take_HeroLand_StarReward extends struct(473, () => ({ starID: int() })) {}

export class PTCL_S_Role_Take_HeroLand_StarReward extends struct(1076, () => ({
  errorcode: int(),
  starID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SynHeroLandData extends struct(1037, () => ({
  openDay: int(),
  endTime: int(),
  /** Star reward to its record. */
  starRewardInfo: map(int, PTCL_T_HeroLand_StarReward),
})) {}

export class PTCL_C_Role_SyncNewPlayerTaskData extends struct(466) {}

export class PTCL_S_Role_SyncNewPlayerTaskData extends struct(1068, () => ({
  _data: one(PTCL_T_Activity_NewPlayer_Data),
})) {}

export const herowaymsg = {
  Role_Take_HeroLand_StarReward: action(
    2000104,
    PTCL_C_Role_Take_HeroLand_StarReward,
    PTCL_S_Role_Take_HeroLand_StarReward,
  ),
  Role_SynHeroLandData: push(2000105, PTCL_S_Role_SynHeroLandData),
  Role_SyncNewPlayerTaskData: request(
    2000160,
    PTCL_C_Role_SyncNewPlayerTaskData,
    PTCL_S_Role_SyncNewPlayerTaskData,
  ),
}

export const SendHeroWayMsg = sender(herowaymsg)
export const RecieveHeroWayMsg = receiver(herowaymsg)
