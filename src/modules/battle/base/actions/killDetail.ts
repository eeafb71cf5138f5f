import { PTCL_C_Fight_FightKillTowerDetail } from '@/modules/protocol/fight'
import { setting } from '@/modules/utils/setting'
import { Int64 } from '@/utils/Int64'
import { Camp } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveWaveControl } from '../PveWaveControl'
import { transport } from '../seams/transport'
import { LAST_ATTRIBUTE } from '../tower/attributes'
import type { VOMonster } from '../vos/VOMonster'
import type { VOTower } from '../vos/VOTower'
import { roleIdOf } from './acting'

/** In late waves the server is told all about the tower that first deals a boss a lethal blow. */
export function noteBossKiller(monster: VOMonster, killer: VOTower, damage: number): void {
  if (monster.killVORole || !PveMonsterControl.getInstance().isBossType(monster.csvMonsterData.type)) return
  const firstWave = setting('battle_cooperation_wave_upload_kill_tower_detail')
  if (PveWaveControl.getInstance().getWave() < firstWave) return
  monster.killVORole = killer
  transport.uploadKillTowerDetail(detailOf(killer, damage))
}

function detailOf(killer: VOTower, damage: number): PTCL_C_Fight_FightKillTowerDetail {
  const detail = new PTCL_C_Fight_FightKillTowerDetail()
  const info = detail.towerDetailInfo
  detail.roleID = roleIdOf(Camp.own)
  detail.damage = wholeOf(damage)
  for (let type = 1; type <= LAST_ATTRIBUTE; type++) {
    const current = killer.getCurrentAttributeByType(type)
    if (!current) continue
    info.attrTotalMap.putObj(type, wholeOf(current))
    info.attrBaseMap.putObj(type, wholeOf(killer.getBaseAttributeByType(type)))
    info.attrTableMap.putObj(type, wholeOf(killer.getTableDataAttributeByType(type)))
  }
  info.trainDataString = JSON.stringify(killer.trainData ?? null)
  info.mixDataString = JSON.stringify(killer.mixData)
  info.levelUpDataString = JSON.stringify(killer.levelUpData)
  info.extDataString = JSON.stringify(killer.extData)
  return detail
}

const wholeOf = (value: number): Int64 => Int64.NumberToInt64(Math.max(Math.floor(value), 0)) ?? new Int64()
