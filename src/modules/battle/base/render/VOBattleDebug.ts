import { Sprite } from '@/engine/Sprite'
import { single } from '@/utils/single'
import type { IBOPveRole } from '../IBOPveRole'
import type { ITick } from '../ITick'
import type { BOMonster } from '../monster/BOMonster'
import type { BOTower } from '../tower/BOTower'
import { BattleFrames } from './BattleFrames'
import { RoleBase } from './RoleBase'
import { RoleTower } from './RoleTower'

const RING_RADIUS = 40

const renderOf = (unit: IBOPveRole | undefined) => unit?.voRole && RoleBase.of(unit.voRole)

/** For developers: the tower and the monster that they are looking at. */
export class VOBattleDebug implements ITick {
  static readonly getInstance = single(() => new VOBattleDebug())

  private m_selectTower: BOTower | undefined
  private m_selectMonster: BOMonster | undefined
  /** Monsters have no mark of their own. */
  private readonly ring = new Sprite()

  constructor() {
    this.ring.graphics.circle(0, 0, RING_RADIUS, { line: [3, '#FFFF00'] })
  }

  getSelectTower(): BOTower | undefined {
    return this.m_selectTower
  }

  setSelectTower(tower?: BOTower): void {
    markTower(this.m_selectTower, false)
    this.m_selectTower = tower
    markTower(tower, true)
  }

  getSelectMonster(): BOMonster | undefined {
    return this.m_selectMonster
  }

  setSelectMonster(monster?: BOMonster): void {
    this.m_selectMonster = monster
    this.ring.removeSelf()
    renderOf(monster)?.addChild(this.ring)
    BattleFrames.getInstance().remove(this)
    if (monster) BattleFrames.getInstance().add(this)
  }

  /** A render is used again once its monster has left: the ring must not go with it. */
  refresh(): void {
    if (renderOf(this.m_selectMonster) !== this.ring.parent) this.setSelectMonster()
  }

  destroy(): void {
    this.setSelectTower()
    this.setSelectMonster()
  }
}

function markTower(tower: BOTower | undefined, isSelected: boolean): void {
  const render = renderOf(tower)
  if (render instanceof RoleTower) render.setSelectTower(isSelected)
}
