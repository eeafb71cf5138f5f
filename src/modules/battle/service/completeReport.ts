import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import {
  type PTCL_T_Fight_BattleReport,
  type PTCL_T_Fight_Report_Role,
  PTCL_T_Fight_Report_RoleGem,
  PTCL_T_Fight_Report_RoleGodDemon,
} from '@/modules/protocol/fight'
import { FIGHT_RULES, FightType } from '../base/fightTypes'

/** What a report repeats of its match, which the simulation doesn't know. */
export function completeReport(report: PTCL_T_Fight_BattleReport): void {
  report.params = paramsOf(report.fightType)
  for (const detail of report.fightRoleInfo.values) completeRole(detail, report.fightType)
}

function paramsOf(fightType: number): number[] {
  const match = VOGameMatchControl.getInstance()
  const vip = match.getCooperationVipData()
  // Such a match begins its own with the activity and the team group.
  if (fightType === FightType.cooperationActivity) return [...match.getMatchParams().slice(0, 2), vip]
  if (FIGHT_RULES[fightType]?.mode === 'roguelike') return [...match.getMatchParams()]
  return vip ? [vip] : []
}

function completeRole(detail: PTCL_T_Fight_Report_Role, fightType: number): void {
  const match = VOGameMatchControl.getInstance().getMatchData()
  const role = match?.matchRoles.getObj(detail.roleID)
  if (!match || !role) return
  detail.roleAbstract = role
  for (const { gemUUID, gemID, level: gemLevel, star: gemStar } of role.gems.values)
    detail.gems.putObj(
      gemUUID,
      Object.assign(new PTCL_T_Fight_Report_RoleGem(), { gemID, gemLevel, gemStar }),
    )
  const side = match.extraData.getObj(detail.roleID)?.godDemonData.getObj(0)
  if (!side || fightType !== FightType.godVsDemon) return
  const { score, teamType } = side
  detail.godDemon.putObj(0, Object.assign(new PTCL_T_Fight_Report_RoleGodDemon(), { score, teamType }))
}
