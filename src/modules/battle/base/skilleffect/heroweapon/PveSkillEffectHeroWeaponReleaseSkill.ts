import { game } from '@/modules/utils/game'
import { CSVSkillTableData } from '@/staticdata/skills'
import { effects } from '../../tower/asking'
import { restoreVOTower } from '../../tower/building'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** The effects of a merge that a weapon may set off without one. */
const BORROWED = [
  EffectType.shotAtMerge,
  EffectType.hexesRival,
  EffectType.marksSquareAtMerge,
  EffectType.shieldsAroundAtMerge,
  EffectType.buffAllMonstersAtMerge,
] as const

/** The rows of type p1 of the skill p2 act, for a piece that `structIntVec` describes and that stands nowhere. */
export class PveSkillEffectHeroWeaponReleaseSkill extends AbsRowEffect {
  check(): void {
    const { p1, p2, structIntVec } = this.row
    const skill = CSVSkillTableData.getData(p2)
    if (!skill) return void game.hintError(`CSVSkillTableData 没找到ID：${p2}`)
    const type = BORROWED.find(one => one === p1)
    if (!type || structIntVec.length !== 4) return
    const [heroID, posIndex, levelUpLevel, mixLevel] = structIntVec
    const piece = restoreVOTower({
      heroID,
      roleIdentity: this.source.homeaway,
      posIndex,
      levelUpLevel,
      mixLevel,
    })
    if (piece) effects().check(piece, piece, skill, type, false)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectHeroWeaponReleaseSkill, [EffectType.weaponReleases])
