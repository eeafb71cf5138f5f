import type { CSVPveBuffData } from '@/staticdata/skills'
import { Camp, NetMod, RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { PveActionControl } from '../PveActionControl'
import { show } from '../seams/show'
import { isTower } from '../vos/roleKinds'
import { VOPveControl } from '../vos/VOPveControl'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** How a message says that an effect stands at a distance along the path. */
const ON_THE_PATH = 2

/** Sends a monster back to the start of its path. Online, the giver's client does it and tells the other. */
export class PveBuffMonsterBirthPosition extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.backToBirth]
  static override readonly holder = RoleType.monster

  override update(monster: BOMonster, row: CSVPveBuffData): void {
    super.update(monster, row)
    if (this.isRecovery || this.sendBack()) this.showOneTimeEffect()
  }

  private sendBack(): boolean {
    const { target: monster, source, csvPveBuffData: row } = this
    const battle = VOPveControl.getInstance()
    const actions = PveActionControl.getInstance()
    const camp = source?.campId ?? monster.voRole.campId
    const isOnline = battle.netMod === NetMod.online
    if (isOnline && camp !== Camp.own && !battle.getPlayerInfoByCamp(camp).isTrusteeship) return false

    const tells = isOnline && camp === Camp.own
    const tower = isTower(source) ? source : undefined
    show.boneEffect(monster.voRole, row.paramInt, tower)
    if (tells)
      actions.effectSyncBoneType(
        monster.voRole.campId,
        row.paramInt,
        ON_THE_PATH,
        monster.voRole.curMoveDistance,
        1,
        camp,
        tower,
      )
    monster.backToBirth()
    if (tells) actions.backToBirth(monster, row.oneTimeEffect, camp)
    return true
  }
}
