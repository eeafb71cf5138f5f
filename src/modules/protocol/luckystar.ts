import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, list, map, one, struct } from './data/struct'
import { PTCL_T_Activity_BlindBox_Figure, PTCL_T_Reward } from './records'

// Lucky star.

export class PTCL_T_Activity_LayerPosLuckDraw_Data extends struct(1264, () => ({
  state: int(),
  excuLayer: int(),
  currLayer: int(),
  position: map(int, PTCL_T_Activity_LayerPosLuckDraw_Position),
  dayLuckDrawRemind: flag(),
})) {}

export class PTCL_T_Activity_LayerPosLuckDraw_Position extends struct(1265, () => ({ prizeID: int() })) {}

export class PTCL_S_Role_GainLimitBox extends struct(896, () => ({
  activityID: int(),
  prizes: list(PTCL_T_Activity_BlindBox_Figure),
})) {}

export class PTCL_C_Activity_GetLayerPosLuckDrawData extends struct(53, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_GetLayerPosLuckDrawData extends struct(595, () => ({
  errorcode: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_LayerPosLuckDraw_Data),
})) {}

export class PTCL_C_Activity_LayerPosLuckDrawStateToExecute extends struct(77, () => ({
  activityID: int(),
})) {}

export class PTCL_S_Activity_LayerPosLuckDrawStateToExecute extends struct(619, () => ({
  errorcode: int(),
  activityID: int(),
  state: int(),
})) {}

export class PTCL_C_Activity_LayerPosLuckDrawLuckDraw extends struct(75, () => ({
  activityID: int(),
  /** Positions to flip. */
  positions: list(int),
})) {}

export class PTCL_S_Activity_LayerPosLuckDrawLuckDraw extends struct(617, () => ({
  errorcode: int(),
  activityID: int(),
  /** Position to the prize found. */
  positions: map(int, PTCL_T_Activity_LayerPosLuckDraw_Position),
})) {}

export class PTCL_C_Activity_LayerPosLuckDrawSetDayRemind extends struct(76, () => ({
  activityID: int(),
  /** true: no reminder today. */
  dayLuckDrawRemind: flag(),
})) {}

export class PTCL_S_Activity_LayerPosLuckDrawSetDayRemind extends struct(618, () => ({
  errorcode: int(),
  activityID: int(),
  dayLuckDrawRemind: flag(),
})) {}

export class PTCL_C_Activity_LayerPosLuckDrawChoosePrize extends struct(74, () => ({
  activityID: int(),
  /** Prize chosen from the star box. */
  prizeID: int(),
})) {}

export class PTCL_S_Activity_LayerPosLuckDrawChoosePrize extends struct(616, () => ({
  errCode: int(),
  activityID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export const luckystar = {
  Role_GainLimitBox: push(2000176, PTCL_S_Role_GainLimitBox),
  Activity_GetLayerPosLuckDrawData: request(
    4000059,
    PTCL_C_Activity_GetLayerPosLuckDrawData,
    PTCL_S_Activity_GetLayerPosLuckDrawData,
  ),
  Activity_LayerPosLuckDrawStateToExecute: action(
    4000060,
    PTCL_C_Activity_LayerPosLuckDrawStateToExecute,
    PTCL_S_Activity_LayerPosLuckDrawStateToExecute,
  ),
  Activity_LayerPosLuckDrawLuckDraw: action(
    4000061,
    PTCL_C_Activity_LayerPosLuckDrawLuckDraw,
    PTCL_S_Activity_LayerPosLuckDrawLuckDraw,
  ),
  Activity_LayerPosLuckDrawSetDayRemind: action(
    4000062,
    PTCL_C_Activity_LayerPosLuckDrawSetDayRemind,
    PTCL_S_Activity_LayerPosLuckDrawSetDayRemind,
  ),
  Activity_LayerPosLuckDrawChoosePrize: action(
    4000151,
    PTCL_C_Activity_LayerPosLuckDrawChoosePrize,
    PTCL_S_Activity_LayerPosLuckDrawChoosePrize,
  ),
}

export const SendLuckyStar = sender(luckystar)
export const RecieveLuckyStar = receiver(luckystar)
