/*
 * Carries the ban and pick phase of a room: fetching its state, locking picks, banning a hero and
 * reconnecting. Picks and bans are answered by an error code alone; the lists of heroes by role
 * come with the sync reply.
 */
import { receiver, request, sender } from './data/messages'
import { int, int64, list, map, struct } from './data/struct'
import { PTCL_S_Match_BanPick } from './match'

// Ban and pick before a fight.

export class PTCL_T_BanPick_RoleData extends struct(1298, () => ({
  pickHeroID: list(int),
  banHeroID: list(int),
})) {}

export class PTCL_C_BanPick_Client_SyncData extends struct(178) {}

/**
 * roleData is keyed by int64 role, and each side's picks and bans stay in separate lists.
 */
export class PTCL_S_BanPick_Client_SyncData extends struct(732, () => ({
  roomState: int(),
  stateEndTime: int(),
  roleData: map(int64, PTCL_T_BanPick_RoleData),
})) {}

/** selectHeroID is a list: all picks are locked in one request. */
export class PTCL_C_BanPick_Client_pick_hero extends struct(179, () => ({
  /** Hero ids locked, zero to five. */
  selectHeroID: list(int),
})) {}

export class PTCL_S_BanPick_Client_pick_hero extends struct(733, () => ({ errorcode: int() })) {}

/**
 * Names one hero per message, so two bans take two requests, unlike picks, which go out as one
 * list.
 */
export class PTCL_C_BanPick_Client_Ban_Hero extends struct(177, () => ({ heroid: int() })) {}
export class PTCL_S_BanPick_Client_Ban_Hero extends struct(731, () => ({ errorcode: int() })) {}

export class PTCL_C_BanPick_Client_reconnect extends struct(180) {}

/**
 * Spreading a fresh instance copies its own fields into this message behind errorcode, so a field
 * added to PTCL_S_Match_BanPick appears here as well. A field of the same name there would replace
 * errorcode, since later keys win.
 */
export class PTCL_S_BanPick_Client_reconnect extends struct(734, () => ({
  errorcode: int(),
  ...new PTCL_S_Match_BanPick(),
})) {}

export const banpk = {
  BanPick_Client_SyncData: request(13000001, PTCL_C_BanPick_Client_SyncData, PTCL_S_BanPick_Client_SyncData),
  BanPick_Client_pick_hero: request(
    13000002,
    PTCL_C_BanPick_Client_pick_hero,
    PTCL_S_BanPick_Client_pick_hero,
  ),
  BanPick_Client_Ban_Hero: request(13000003, PTCL_C_BanPick_Client_Ban_Hero, PTCL_S_BanPick_Client_Ban_Hero),
  BanPick_Client_reconnect: request(
    13000004,
    PTCL_C_BanPick_Client_reconnect,
    PTCL_S_BanPick_Client_reconnect,
  ),
}

export const SendBanPK = sender(banpk)
export const RecieveBanPK = receiver(banpk)
