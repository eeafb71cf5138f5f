import { Sprite } from '@/engine/Sprite'
import { single } from '@/utils/single'
import type { IBOPveRole } from '../IBOPveRole'
import type { ITick } from '../ITick'
import type { BOMonster } from '../monster/BOMonster'
import type { BOTower } from '../tower/BOTower'
import { BattleFrames } from './BattleFrames'
import { RoleBase } from './RoleBase'

const MARK_RADIUS = 40

/** One unit with a ring around it. */
class Selection<Unit extends IBOPveRole> implements ITick {
  private unit: Unit | undefined
  private readonly mark = new Sprite()

  constructor() {
    this.mark.graphics.circle(0, 0, MARK_RADIUS, { line: [3, '#FFFF00'] })
  }

  get(): Unit | undefined {
    return this.unit
  }

  set(unit?: Unit): void {
    this.unit = unit
    this.mark.removeSelf()
    this.render?.addChild(this.mark)
    if (unit) BattleFrames.getInstance().add(this)
    else BattleFrames.getInstance().remove(this)
  }

  /** A render is used again once its unit has left: the ring must not go with it. */
  refresh(): void {
    if (this.render !== this.mark.parent) this.set()
  }

  private get render(): RoleBase | undefined {
    return this.unit?.voRole && RoleBase.of(this.unit.voRole)
  }
}

/** For developers: the tower and the monster that they are looking at. */
export class VOBattleDebug {
  static readonly getInstance = single(() => new VOBattleDebug())

  private readonly m_selectTower = new Selection<BOTower>()
  private readonly m_selectMonster = new Selection<BOMonster>()

  readonly getSelectTower = () => this.m_selectTower.get()
  readonly setSelectTower = (tower: BOTower) => this.m_selectTower.set(tower)
  readonly getSelectMonster = () => this.m_selectMonster.get()
  readonly setSelectMonster = (monster: BOMonster) => this.m_selectMonster.set(monster)

  destroy(): void {
    this.m_selectTower.set()
    this.m_selectMonster.set()
  }
}
