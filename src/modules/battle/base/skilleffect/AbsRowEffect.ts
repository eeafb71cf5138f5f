import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import type { VORole } from '../vos/VORole'
import { AbsSkillEffect } from './AbsSkillEffect'

/** An effect that is always triggered by a row, on a unit. */
export abstract class AbsRowEffect<
  Value = unknown,
  Source extends VORole = VORole,
> extends AbsSkillEffect<Value> {
  protected get row(): CSVSkillEffectTableData {
    return this.skillData!
  }

  protected get source(): Source {
    return this.attackTarget as Source
  }
}
