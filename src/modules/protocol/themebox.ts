/*
 * Describes the theme box messages. A push brings the boxes with their level, experience and
 * per-level claim flags, and two actions raise a level or collect a level's prize. Only the prize
 * reply carries rewards; the level reply is a code alone.
 */
import { action, push, receiver, sender } from './data/messages'
import { flag, int, list, map, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// Theme boxes.

export class PTCL_T_Role_ThemeBox extends struct(1501, () => ({
  boxID: int(),
  boxBeginTime: int(),
  boxEndTime: int(),
  boxLevel: int(),
  boxExp: int(),
  isRecharge: flag(),
  isExtraRecharge: flag(),
  levelData: map(int, PTCL_T_Role_ThemeBoxLevel),
  /** When all medals can be won again, and how many the last battle has brought. */
  medalsFullTime: int(),
  lastMedals: int(),
})) {}

/**
 * The boxes are keyed by entry, not by boxID, which is a field inside each box. Looking one up by
 * its boxID would miss or hit the wrong entry.
 */
export class PTCL_T_Role_ThemeBoxData extends struct(1502, () => ({
  /** Entry 0 is the current box. */
  entity: map(int, PTCL_T_Role_ThemeBox),
})) {}

/**
 * Holds two separate claim flags for one level, so one can be set while the other is not.
 * PTCL_T_Role_ThemeBox may name this class before its declaration because its fields sit in a
 * function.
 */
export class PTCL_T_Role_ThemeBoxLevel extends struct(1503, () => ({
  isPrize: flag(),
  isRechargePrize: flag(),
})) {}

export class PTCL_S_Role_SynThemeBoxData extends struct(1057, () => ({
  themeboxData: one(PTCL_T_Role_ThemeBoxData),
})) {}

export class PTCL_C_Role_ThemeBoxLevelCostUp extends struct(475, () => ({ level: int() })) {}
export class PTCL_S_Role_ThemeBoxLevelCostUp extends struct(1078, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ThemeBoxReceivePrize extends struct(476, () => ({
  prizeLevel: int(),
  prizeLevelType: int(),
})) {}

export class PTCL_S_Role_ThemeBoxReceivePrize extends struct(1079, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const themebox = {
  Role_SynThemeBoxData: push(2000018, PTCL_S_Role_SynThemeBoxData),
  Role_ThemeBoxLevelCostUp: action(2000065, PTCL_C_Role_ThemeBoxLevelCostUp, PTCL_S_Role_ThemeBoxLevelCostUp),
  Role_ThemeBoxReceivePrize: action(
    2000066,
    PTCL_C_Role_ThemeBoxReceivePrize,
    PTCL_S_Role_ThemeBoxReceivePrize,
  ),
}

export const SendThemeBox = sender(themebox)
export const RecieveThemeBox = receiver(themebox)
