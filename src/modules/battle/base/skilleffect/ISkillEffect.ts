import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import type { ITick } from '../ITick'
import type { VORole } from '../vos/VORole'

/** A special ability, as the registry drives it. */
export interface ISkillEffect<Value = unknown> extends ITick {
  update(
    source: VORole | undefined,
    target: VORole | undefined,
    row: CSVSkillEffectTableData | undefined,
  ): void
  /** Whether it ends when this unit leaves the board. */
  isPoolBySource(role: VORole | undefined): boolean
  /** Does its work. The answer replaces the value that the hook passes on. */
  check(): Value
  /** Asked after `check`. False: it is refreshed every tick, until it calls `poolSkillEffectByType`. */
  isAutoPool(): boolean
}
