import { push, receiver, request, sender } from './data/messages'
import { int, int64, list, one, struct, text } from './data/struct'

// The championship.

export class PTCL_T_Championship_Rank extends struct(1299, () => ({
  roleid: int64(),
  scores: int(),
  /** From 1; equal scores share one. */
  rank: int(),
  roleData: one(PTCL_T_Championship_Role),
})) {}

export class PTCL_T_Championship_Role extends struct(1300, () => ({
  nickName: text(),
  sociatyName: text(),
  sex: int(),
  headID: int(),
  headFrameID: int(),
  headUrl: text(),
})) {}

export class PTCL_C_Role_GetChampionshipData extends struct(331) {}

export class PTCL_S_Role_GetChampionshipData extends struct(900, () => ({
  error: int(),
  championshipID: int(),
  /** 1 for a new player. */
  playerType: int(),
  state: int(),
  stateJoin: int(),
  divisionId: int(),
  /** When it ends, or the next one begins; UTC seconds. */
  stateEndTime: int(),
  /** The first of the player's division, and those around the player. */
  rankVec: list(PTCL_T_Championship_Rank),
})) {}

export class PTCL_S_Role_ChampionshipState extends struct(845, () => ({
  /** 1 running, 2 over. */
  state: int(),
  /** 2 entered. */
  stateJoin: int(),
})) {}

export class PTCL_S_Role_SynChampionshipData extends struct(
  1030,
  () => new PTCL_S_Role_GetChampionshipData(),
) {}

export const championship = {
  Role_GetChampionshipData: request(
    2000074,
    PTCL_C_Role_GetChampionshipData,
    PTCL_S_Role_GetChampionshipData,
  ),
  Role_ChampionshipState: push(2000075, PTCL_S_Role_ChampionshipState),
  Role_SynChampionshipData: push(2000076, PTCL_S_Role_SynChampionshipData),
}

export const SendChampionShip = sender(championship)
export const RecieveChampionShip = receiver(championship)
