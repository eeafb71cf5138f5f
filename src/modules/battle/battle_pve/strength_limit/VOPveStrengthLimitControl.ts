import { single } from '@/utils/single'
import { PvePlayerSkillControl } from '../../base/playerskill/PvePlayerSkillControl'
import { ANY } from '../../base/utils/fits'
import { SkillParamStructUtils } from '../../base/utils/SkillParamStructUtils'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { VOStrongExtAttributeControl } from '../ext_attr/VOStrongExtAttributeControl'
import { VOStrongExtSkillControl } from '../ext_skill/VOStrongExtSkillControl'
import { VOStrongExtSkillEffectControl } from '../ext_skill_effect/VOStrongExtSkillEffectControl'
import { type Grant, grantOf } from './grants'

export interface VOPveStrengthLimitItem extends Grant {
  /** False if another row holds its group. */
  readonly enable: boolean
}

/** Adds strength limits: bonuses, with the limits that say who gets them. */
export class VOPveStrengthLimitControl {
  static readonly getInstance = single(() => new VOPveStrengthLimitControl())

  readonly voStrengthLimitMap = new Map<number, VOPveStrengthLimitItem>()
  /** The rows that have granted an attribute. */
  readonly voStrengthLimitAttr = new Set<number>()
  /** Those that hold an exclusive group. Each side has groups of its own. */
  private holders: Grant[] = []

  addStrength(source: number, id: number, side: number): VOPveStrengthLimitItem | undefined {
    const grant = grantOf(source, id, side)
    if (!grant) return undefined
    const item = { ...grant, enable: !this.isOnly(id, side) }
    this.voStrengthLimitMap.set(id, item)
    if (!item.enable) return item
    const row = grant.tableData
    if (row.onlyId) this.holders.push(grant)
    if (row.skillEffect) VOStrongExtSkillEffectControl.getInstance().addSkillEffect(source, id, side)
    if (SkillParamStructUtils.isCorrect(row.attr)) {
      VOStrongExtAttributeControl.getInstance().addExtAttribute(source, id, side)
      this.voStrengthLimitAttr.add(id)
    }
    if (row.skill) VOStrongExtSkillControl.getInstance().addSkill(source, id, side)
    if (row.playerSkill) PvePlayerSkillControl.getInstance().addPlayerSkill(side, row.playerSkill)
    return item
  }

  /** Whether the row's exclusive group is taken. */
  isOnly(id: number, side = VOPveControl.getInstance().getHomeAway()): boolean {
    const group = grantOf(0, id, side)?.tableData.onlyId
    return !!group && this.holders.some(one => one.tableData.onlyId === group && one.homeaway === side)
  }

  /** Frees its group. What it has granted stays. */
  removeStrength(id: number): void {
    const row = grantOf(0, id, ANY)?.tableData
    this.holders = this.holders.filter(one => one.tableData !== row)
  }

  destroy(): void {
    this.voStrengthLimitMap.clear()
    this.voStrengthLimitAttr.clear()
    this.holders = []
  }
}
