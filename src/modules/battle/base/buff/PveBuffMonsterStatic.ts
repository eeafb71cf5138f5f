/*
 * Holds a monster still by a flag on its record that all its buffs of this type share.
 */
import type { CSVPveBuffData } from '@/staticdata/skills'
import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** A monster stands still, until the last of these has left. */
export class PveBuffMonsterStatic extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.stun]
  static override readonly holder = RoleType.monster

  override update(monster: BOMonster, row: CSVPveBuffData): void {
    super.update(monster, row)
    monster.voRole.isStatic = true
  }

  protected override undo(): void {
    const monster = this.target
    // Asked anew rather than set to false: of two stuns, the first to leave still finds the other,
    // and only the second frees the monster.
    monster.voRole.isStatic = !!this.store.checkRoleBuff(this.type, monster)
    this.showOneTimeEffect(this.inGiversSkin(this.csvPveBuffData.oneTimeEffect))
  }
}
