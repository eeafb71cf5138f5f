import { UI_ItemTrapInfo } from '@/guicode/viewuicode/game_pve'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { BOTrap } from '../../pathunit/units'
import { DURATION } from '../../rules'
import { BattleScreen } from '../BattleScreen'
import { RolePathUnit } from './RolePathUnit'

/** These avatars are pages of the trap's view; all others are skeletons. */
const PICTURED = [1001, 1002, 1003, 1004]
/** Below every monster, whose order is its height on the map. */
const UNDER_MONSTERS = -10_000

export class RoleTrap extends RolePathUnit<BOTrap> {
  static readonly pool = new ObjectPoolItemUtils(RoleTrap)

  protected readonly popInMs = DURATION.trapBorn
  private m_trapInfo: UI_ItemTrapInfo | undefined

  override reset(bo: BOTrap): this {
    super.reset(bo)
    const { csvTrapData, csvTrapAvataTableData } = bo.voRole
    const view = UI_ItemTrapInfo.createInstance()
    const page = PICTURED.indexOf(csvTrapAvataTableData.id) + 1
    this.name = `TrapId_${csvTrapData.id}`
    this._boneSprite.visible = page === 0
    view.c_trapType.selectedIndex = page
    view.setXY(-view.width / 2, -view.height * 0.7)
    this.addChild(view.displayObject)
    this.m_trapInfo = view
    return BattleScreen.getInstance().m_viewPveContainer.addToMonsterLayer(this)
  }

  override resetToPool(): void {
    this.m_trapInfo?.dispose()
    this.m_trapInfo = undefined
    this._boneSprite.visible = true
    super.resetToPool()
  }

  protected override updateRoleZOrder(): void {
    this.zOrder = UNDER_MONSTERS + Math.round(this._voRole.curDistance)
  }
}
