import { action, receiver, request, sender } from './data/messages'
import { int, map, struct } from './data/struct'
import { PTCL_T_Activity_StageReward_Item } from './records'

// The legend's journey.

export class PTCL_C_Activity_NewStageReward_GetData extends struct(98, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_NewStageReward_GetData extends struct(640, () => ({
  errCode: int(),
  activityID: int(),
  /** Hero chosen for the journey. */
  heroID: int(),
  stages: map(int, PTCL_T_Activity_StageReward_Item),
})) {}

export class PTCL_C_Activity_NewStageReward_SetHeroID extends struct(99, () => ({
  activityID: int(),
  heroID: int(),
})) {}

export class PTCL_S_Activity_NewStageReward_SetHeroID extends struct(641, () => ({
  errCode: int(),
  activityID: int(),
  heroID: int(),
})) {}

export const activitylegendjourner = {
  Activity_NewStageReward_GetData: request(
    4000166,
    PTCL_C_Activity_NewStageReward_GetData,
    PTCL_S_Activity_NewStageReward_GetData,
  ),
  Activity_NewStageReward_SetHeroID: action(
    4000167,
    PTCL_C_Activity_NewStageReward_SetHeroID,
    PTCL_S_Activity_NewStageReward_SetHeroID,
  ),
}

export const SendActivityLegendJourner = sender(activitylegendjourner)
export const RecieveActivityLegendJourner = receiver(activitylegendjourner)
