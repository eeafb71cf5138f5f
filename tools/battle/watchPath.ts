import { PveMapControl } from '../../src/modules/battle/base/map/PveMapControl'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { hud } from '../../src/modules/battle/base/seams/hud'

/** Notes from now on how far monsters get, bosses aside. What it gives back tells the mean of each wave. */
export function watchPath(): () => string {
  const waves: { walked: number; count: number }[] = []
  hud.monsterGone = ({ campId, curMoveDistance, csvMonsterData }) => {
    if (csvMonsterData.type === MonsterType.boss) return
    const wave = PveWaveControl.getInstance().getWave()
    waves[wave] ??= { walked: 0, count: 0 }
    waves[wave].walked += curMoveDistance / PveMapControl.getInstance().getMaxDistanceByCamp(campId)
    waves[wave].count++
  }
  return () =>
    `percent of the path that monsters walk, by wave: ${waves.map(({ walked, count }) => Math.round((100 * walked) / count)).join(' ')}`
}
