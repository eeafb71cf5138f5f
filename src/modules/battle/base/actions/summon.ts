import { PTCL_T_Random_Tower_Struct, PTCL_T_Tower_Build_Extra_Struct } from '@/modules/protocol/fight'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { PveMapControl } from '../map/PveMapControl'
import { applyBuild } from '../net/applyBuild'
import { transport } from '../seams/transport'
import type { BOTower } from '../tower/BOTower'
import { drawSummon, type SummonWish } from '../tower/drawing'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import type { VORandomTowerData } from '../vos/VORandomTowerData'
import { actsFor, isOwnOnline } from './acting'
import { BuildAction, type BuildExtra } from './buildExtra'

const FREE_SUMMON = Object.assign(new PTCL_T_Tower_Build_Extra_Struct(), { action: BuildAction.freeSummon })

/** Only a tower that stands is paid for, sent and counted. */
export function summon(camp: number, isFree: boolean, wish: SummonWish): BOTower | undefined {
  if (!actsFor(camp) || !PveMapControl.getInstance().getTowerPositionNoTower(camp).length) return undefined
  const battle = VOPveControl.getInstance()
  const player = battle.getPlayerInfoByCamp(camp)
  if (!isFree && player.sp < player.random_sp_real) return undefined
  const data = drawSummon(camp, wish)
  const tower = data && !data.isEmpty ? applyBuild(data) : undefined
  if (!data || !tower) return undefined

  if (isOwnOnline(camp)) announceBuild(data, isFree, isFree ? FREE_SUMMON : undefined)
  if (!isFree) battle.randomTowerRefreshVO(camp)
  VOPveReportControl.getInstance().updateHerosBuild(camp, data.heroid)
  PveBuffUtils.addBuffsAndSync(player.buffsFirstTower.splice(0), tower.voRole, tower.voRole)
  return tower
}

export function announceBuild(data: VORandomTowerData, isFree: boolean, extra?: BuildExtra): void {
  const record = new PTCL_T_Random_Tower_Struct()
  record.heroID = data.heroid
  record.posIndex = data.positionIndex
  record.levelUpLevel = data.levelUpLevel
  record.minLevel = data.mixLevel
  record.seedId = data.seed
  record.roleIdentity = VOPveControl.getInstance().getHomeAwayByCamp(data.camp)
  record.isFree = isFree
  record.extData = extra ?? null
  transport.requestBattle_BuildTower(record)
}
