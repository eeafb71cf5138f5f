import type { BattleHeroWeaponTableData } from '@/staticdata/towers'
import { VORole } from './VORole'

/** A hero's weapon. It stands as the source of all that the deck entry does by itself, and lives as long. */
export class VOBattleHeroWeapon extends VORole {
  heroID = -1
  tableData: BattleHeroWeaponTableData | undefined
  /** The skills that switch on at each level of the hero. */
  readonly skillMap = new Map<number, number[]>()
}
