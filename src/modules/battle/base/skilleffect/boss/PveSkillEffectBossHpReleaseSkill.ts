import { CSVSkillTableData } from '@/staticdata/skills'
import { actsFor } from '../../actions/acting'
import { BuffType } from '../../buff/buffTypes'
import { PveMonsterControl } from '../../monster/PveMonsterControl'
import { show } from '../../seams/show'
import { effects } from '../../tower/asking'
import type { VOMonster } from '../../vos/VOMonster'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn } from '../pieces'

/** At each percent of `structIntVec` the boss releases the skill at the same place of `structIntVec_ext`, once. */
export class PveSkillEffectBossHpReleaseSkill extends AbsRowEffect<unknown, VOMonster> {
  check(): void {
    if (!actsFor(this.camp)) return
    const { row, source: boss } = this
    const hp = Math.max(this.data as number, 0)
    const due = row.structIntVec_ext.filter(
      (id, i) => row.structIntVec[i] >= (hp / boss.hp_max) * 100 && !boss.releasedSkill.includes(id),
    )
    if (!due.length || buffsOn(boss, BuffType.silenced)) return
    if (!hp)
      return void effects().check(
        boss,
        undefined,
        CSVSkillTableData.getData(due[0]),
        EffectType.bossFalls,
        false,
      )
    for (const id of due) {
      PveMonsterControl.getInstance().getMonsterByGid(boss.gid)?.activeSkill(id)
      boss.pushReleasedSkill(id)
    }
    if (row.effectID) show.boneEffect(boss, row.effectID)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBossHpReleaseSkill, [EffectType.bossSkillAtHitPoints])
