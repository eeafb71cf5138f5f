import { withPatrol } from '@/modules/game_patrol/patrolWays'
import { VOPatrolControl } from '@/modules/game_patrol/vos/VOPatrolControl'
import { perRole } from '@/modules/gamestate/perRole'
import { endGains } from '@/modules/item_datas/gains'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { isRefused } from '@/modules/panels/replies'
import { type PTCL_S_Role_OpenBox, type PTCL_S_Role_OpenChooseBox, SendRole } from '@/modules/protocol/role'
import { PatrolTableDataUtils } from '@/modules/utils/pve'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { withChestScreens } from '../chests'
import { FlyKind } from '../flyItem/FlyItemControl'
import { flyRewards } from '../flyItem/flyRewards'
import { showRewards, withRewardPopUp } from '../showRewards'
import { showChestRewards } from './chestRewards'
import { WaitingBoxes } from './WaitingBoxes'

/** Asks the server to open chests, and leads its replies to their show. */
export class ServiceOpenBoxControl {
  static readonly getInstance = single(() => new ServiceOpenBoxControl())

  private readonly role = perRole(() => ({ m_sending: false, m_anim: false }))

  get sending(): boolean {
    return this.role.m_sending
  }

  sendOpenBox(itemUUID: Int64, num = 1, isPatrol = false): void {
    Object.assign(this.role, { m_sending: true, m_anim: isPatrol })
    MeControl.getInstance().starDelayRefreshData()
    SendRole.__cs__p_role_openbox({ itemUUID, num })
  }

  /** `chooses` are places in the box's list, from 0. */
  sendOpenChooseBox(itemUUID: Int64, chooses?: number[]): void {
    this.role.m_sending = true
    SendRole.__cs__p_role_openchoosebox({ itemUUID, chooses })
  }

  /** No reply will come. The bag tells whether the chest is still there. */
  giveUp(): void {
    if (!this.sending) return
    this.role.m_sending = false
    endGains()
    WaitingBoxes.getInstance().goOn()
  }

  recieveOpenBox(reply: PTCL_S_Role_OpenBox): void {
    const { itemID, prize } = reply
    const { role: boxes } = WaitingBoxes.getInstance()
    if (!this.isDone(reply)) return
    if (this.role.m_anim) this.showPatrolDraw(itemID, prize)
    else if (boxes.showSpecial && itemID === ItemId.battleChest && !boxes.isHideOpenBoxAnim)
      withChestScreens(({ OpenSpecialCardsControl }) =>
        OpenSpecialCardsControl.getInstance().showSpecialCards(itemID, prize),
      )
    else this.show(itemID, prize)
    boxes.showSpecial = false
  }

  recieveOpenChooseBox(reply: PTCL_S_Role_OpenChooseBox): void {
    if (this.isDone(reply)) showRewards(reply.prize)
  }

  /** The show of a chest that has been opened, wherever it came from; then its rewards. */
  show(boxID: number, prize: readonly Drop[], then?: () => void): void {
    if (WaitingBoxes.getInstance().role.isHideOpenBoxAnim) showChestRewards(boxID, prize, then)
    else
      withChestScreens(({ OpenBoxShowControl }) =>
        OpenBoxShowControl.getInstance().showOpenBox(boxID, prize, then),
      )
  }

  private isDone(reply: { errorcode: number }): boolean {
    this.role.m_sending = false
    if (!isRefused(reply, 'PTCL_S_Role_OpenChooseBox errorcode=')) return true
    endGains()
    WaitingBoxes.getInstance().putAside()
    return false
  }

  private showPatrolDraw(boxID: number, prize: readonly Drop[]): void {
    const score = prize.filter(({ dropID }) => dropID === ItemId.patrolPoint)
    const flyScore = (): void => {
      flyRewards(score, FlyKind.patrol)
      withPatrol(({ PatrolMainControl }) => PatrolMainControl.getInstance().updateProgress(true))
    }
    withRewardPopUp(({ skip }) => {
      if (skip) return showChestRewards(boxID, prize, flyScore)
      const { patrolVip } = VOPatrolControl.getInstance().patrolData
      const shown = PatrolTableDataUtils.filterPatrolReward(boxID, prize, patrolVip)
      this.show(boxID, shown, () => {
        flyScore()
        flyRewards(prize.filter(drop => !shown.includes(drop) && !score.includes(drop)))
      })
    })
  }
}
