import type { BattlePositionBuffTableData } from '@/staticdata/towers'
import { VOExtAttributeItem } from '../ext_attribute/VOExtAttributeItem'
import type { BOTower } from '../tower/BOTower'
import type { VOTower } from '../vos/VOTower'
import { PveBuffControl } from './PveBuffControl'

/**
 * One buff on a square. The tower there gets its row's attributes, buffs and skills, and loses the skills that it
 * names, for as long as it stands there. A row with a `heroid` does that for this hero only.
 */
export class VOPositionBuff {
  /** Whoever stands on the square, also a hero for which the row does nothing. */
  positionTower: VOTower | undefined
  /** What undoes each thing that the tower was given. */
  private undoing: (() => void)[] = []

  constructor(
    readonly camp: number,
    readonly positionIndex: number,
    readonly row: BattlePositionBuffTableData,
    readonly sourceCamp: number,
    private readonly source: VOTower | undefined,
  ) {}

  isUnder(tower: VOTower): boolean {
    return tower.campId === this.camp && tower.m_voTowerPosition.index === this.positionIndex
  }

  giveTo(tower: BOTower): void {
    const record = tower.voRole
    if (this.positionTower === record) return
    this.positionTower = record
    if (this.row.heroid > 0 && this.row.heroid !== record.heroID) return
    this.giveAttributes(record)
    this.giveBuffs(tower)
    this.changeSkills(tower)
    tower.resetSkillCD()
    this.undoing.unshift(() => tower.resetSkillCD())
  }

  takeBack(): void {
    const { undoing } = this
    this.undoing = []
    this.positionTower = undefined
    for (const undo of undoing.reverse()) undo()
  }

  private giveAttributes({ extData }: VOTower): void {
    for (const arrtibuteStruct of this.row.attributeVec) {
      const item = Object.assign(new VOExtAttributeItem(), { arrtibuteStruct })
      extData.push(item)
      this.undoing.push(() => extData.splice(extData.indexOf(item), 1))
    }
  }

  private giveBuffs(tower: BOTower): void {
    const buffs = PveBuffControl.getInstance()
    for (const id of this.row.addBuffVec) {
      const buff = buffs.addBuff(id, tower, tower.voRole, this.source ?? tower.voRole)
      if (!buff) continue
      const { type, gid } = buff
      this.undoing.push(() => buffs.removeBuff(tower, type, gid))
    }
  }

  private changeSkills(tower: BOTower): void {
    for (const id of this.row.removeSkillVec) {
      if (!tower.getSkillRefreshByID(id)) continue
      tower.removeSkillByID(id)
      this.undoing.push(() => tower.addSkillByID(id))
    }
    for (const id of this.row.addSkillVec) {
      tower.addSkillByID(id)
      this.undoing.push(() => tower.removeSkillByID(id))
    }
  }
}
