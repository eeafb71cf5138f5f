import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { CAMPS, Side } from '../../base/kinds'
import { MonsterPath } from '../../base/map/MonsterPath'
import { PveMapControl } from '../../base/map/PveMapControl'
import { VOMonster } from '../../base/vos/VOMonster'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { lifeBars } from './lifeBars'
import { VOPveUnionBossControl } from './VOPveUnionBossControl'

/** The class is made at its first use: `VOMonster` leads back to this file while it loads. */
export const bossPool = single(() => {
  /** The boss that both partners fight. The hit points that it has as a monster are those of its current bar. */
  class VOMonsterUnionBoss extends VOMonster {
    hpReally = 0
    hpMaxReally = 0

    private struckSide = 0

    override get struckCamp(): number {
      return this.struckSide ? VOPveControl.getInstance().getCampByHomeAway(this.struckSide) : this.campId
    }

    /** It strikes the board of either partner by chance: else the host's would always be hit. */
    override chooseBoard(): void {
      const isShared = CAMPS.every(camp => VOPveControl.getInstance().getBattleHeroList(camp).length)
      this.struckSide = isShared ? (this.randomSeed?.randomMinMaxInt(Side.home, Side.away) ?? 0) : 0
    }

    override get hp_really(): number {
      return this.hpReally
    }

    override get hp_max_really(): number {
      return this.hpMaxReally
    }

    override reset(path: MonsterPath): void {
      const place = PveMapControl.getInstance().getBossPositionByName('unionBoss')
      super.reset(place ? new MonsterPath([{ x: place.x, y: place.y }, ...path.points.slice(1)]) : path)
      this.isCampEnemy = true
    }

    /** `isTrue`: these are its true values, and not those of its bar. It has no shield. */
    override setHp(hp: number, hpMax: number, isTrue = false): void {
      const size = this.csvMonsterData.lifeHpNum
      if (isTrue) this.hpMaxReally = hpMax
      this.hpReally = Math.max(0, Math.min(isTrue ? hp : this.hpReally - (this.hp - hp), this.hpMaxReally))
      super.setHp(lifeBars(this.hpReally, size).bar, size || this.hpMaxReally, true, 0, 0)
      VOPveUnionBossControl.getInstance().bossChanged(this.hpReally, isTrue)
    }

    override resetToPool(): void {
      this.hpReally = this.hpMaxReally = this.struckSide = 0
      super.resetToPool()
    }
  }

  return new ObjectPoolItemUtils<VOMonster>(VOMonsterUnionBoss)
})
