import { MythicPlusUtils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import type { MysticRealmFightTableData } from '@/staticdata/pve'
import { single } from '@/utils/single'
import { CAMPS } from '../../base/kinds'
import { VOPveControl } from '../../base/vos/VOPveControl'

/** The key of the running battle. Without one every answer is the neutral one. */
export class VOPveMythicPlusKeyControl {
  static readonly getInstance = single(() => new VOPveMythicPlusKeyControl())

  /** Nothing in any other battle. */
  row: MysticRealmFightTableData | undefined
  /** By camp. */
  private factors: number[] = []

  reset(): void {
    const battle = VOPveControl.getInstance()
    const key = battle.isMythicPlus() ? battle.setup.mythicKey : undefined
    this.row = key && MythicPlusUtils.getKeyInfoByLevel(key.keyID, key.keyLevel)
    this.factors = this.row ? [1, ...CAMPS.map(camp => this.factorOf(camp))] : []
  }

  destroy(): void {
    this.row = undefined
    this.factors = []
  }

  getMythicPlusSceneSkills() {
    return this.row?.sceneSkills ?? []
  }

  getMythicPlusSceneTasks() {
    return this.row?.battleTask ?? []
  }

  getMythicPlusKeyTasks() {
    return this.row?.task ?? []
  }

  getMythicPlusSunmmonBossID(): number {
    return this.row?.summonBoss ?? 0
  }

  damageOf(camp: number, damage: number): number {
    return damage * (this.factors[camp] ?? 1)
  }

  /** A team beyond the level's fight value hits harder, up to twice that value. */
  private factorOf(camp: number): number {
    const { fightPower = 0 } = VOPveControl.getInstance().getPlayerInfoByCamp(camp).roleInfo
    const beyond = Math.min(Math.max(fightPower / this.row!.campaignFigthValue - 1, 0), 1)
    const percent = setting('pve_mythic_plus_add_damageX') + setting('pve_mythic_plus_add_damageY') * beyond
    return percent / 100
  }
}
