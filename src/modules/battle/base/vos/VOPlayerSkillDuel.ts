import type { CSVHeroAvataTableData } from '@/staticdata/looks'
import { RoleType } from '../kinds'
import { VORole } from './VORole'

/** The spirit of a duel match. It has neither side nor camp nor square. */
export class VOPlayerSkillDuel extends VORole {
  override roleType: number = RoleType.duelSkill

  constructor(readonly csvHeroAvataTableData: CSVHeroAvataTableData | undefined) {
    super()
  }
}
