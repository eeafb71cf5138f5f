import { Dispatcher } from '@/engine/Dispatcher'
import { EventType } from '@/modules/activitys/EventType'
import { showRewards, withRewardPopUp } from '@/modules/gameItems/showRewards'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { endGains, expectGains } from '@/modules/item_datas/gains'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { isRefused } from '@/modules/panels/replies'
import {
  type PTCL_S_Activity_LuckDraw_LuckDraw,
  type PTCL_S_Activity_LuckDraw_SyncLuckDrawData,
  type PTCL_S_Role_DrawPrize,
  type PTCL_T_Activity_LuckDraw_Data,
  type PTCL_T_Role_DrawPrizeDetail,
  SendMall,
} from '@/modules/protocol/mall'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { holds } from '@/modules/utils/owned'
import { all } from '@/modules/utils/shapes'
import { ActivityTableData } from '@/staticdata/activities'
import { ActivityLuckDrawTypeTableData } from '@/staticdata/activityDraws'
import { DrawPrizeTableData } from '@/staticdata/events'
import type { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { MallTab, mallOnStage, RUNE_POOL } from '../mallTabs'
import { withMall } from '../mallWays'
import { canPay } from '../purchases'
import { runningActivities } from '../runningActivities'
import { ServiceMallControl } from './ServiceMallControl'

export const isSkinDraw = (clientType: number): boolean =>
  clientType >= EventType.skinDraw && clientType <= 10135
const RUNE_DRAW_ERRORS = 9

export const waysOf = (activityID: number): ActivityLuckDrawTypeTableData[] =>
  all(ActivityLuckDrawTypeTableData).filter(row => row.activityID === activityID)

/** The shop's draws of skins, gems and runes, and the reset of the first-purchase bonus: counts, requests and replies. */
export class VoLuckDrawControl extends Dispatcher<'DRAW_CHANGE'> {
  static readonly getInstance = single(() => new VoLuckDrawControl())

  private readonly role = perRole(() => ({
    draws: new Map<number, PTCL_T_Activity_LuckDraw_Data>(),
    runeDraws: undefined as HashMap<number, PTCL_T_Role_DrawPrizeDetail> | undefined,
  }))

  dataOf(activityID: number): PTCL_T_Activity_LuckDraw_Data | undefined {
    return this.role.draws.get(activityID)
  }

  /** None before the server has told: nobody watches a video for a draw that is gone. */
  freeDrawsLeft({ activityID, dailyFreeNum }: ActivityLuckDrawTypeTableData): number {
    const draws = this.dataOf(activityID)
    return draws ? Math.max(0, dailyFreeNum - draws.dayFreeNum) : 0
  }

  /** Whether the bag pays one of the shop's draws of these client types. */
  affords(isAsked: (clientType: number) => boolean): boolean {
    return runningActivities()
      .filter(({ row }) => isAsked(row.activityTypeClient))
      .flatMap(({ row }) => waysOf(row.id).slice(0, 2))
      .some(({ cost: [price] }) => price && holds(price))
  }

  requestSync(activityID: number): void {
    SendMall.__cs__p_activity_luckdraw_syncluckdrawdata({ activityID })
  }

  /** A free one is paid by a video that has been watched. */
  requestLuckDraw({ activityID, type, cost }: ActivityLuckDrawTypeTableData, isFree = 0): void {
    if (!isFree && !canPay(cost)) return
    expectGains()
    SendMall.__cs__p_activity_luckdraw_luckdraw({ activityID, type, isFree })
  }

  responseLuckDrawSync({ errorcode, activityID, _data }: PTCL_S_Activity_LuckDraw_SyncLuckDrawData): void {
    if (!errorcode) this.role.draws.set(activityID, _data)
    this.event('DRAW_CHANGE')
  }

  responseLuckDraw(reply: PTCL_S_Activity_LuckDraw_LuckDraw): void {
    const { activityID, type, rewards } = reply
    const way = waysOf(activityID).find(row => row.type === type)
    const clientType = ActivityTableData.getData(activityID)?.activityTypeClient ?? 0
    if (isRefused(reply) || !way) {
      endGains()
      return
    }
    const handOut = (): void =>
      withRewardPopUp(popUp => {
        const items = VODropItemControl.getInstance().getVOItemArrayByRewardItem(rewards)
        popUp.activityClientID = clientType
        popUp.openCompensateReward(
          items,
          0,
          undefined,
          undefined,
          () => this.requestLuckDraw(way),
          way.cost[0],
        )
      })
    // What is drawn is not lost with a page that was left meanwhile.
    if (!isSkinDraw(clientType) || mallOnStage.tab === MallTab.none) handOut()
    else
      withMall(({ SkinDrawAnimationControl }) =>
        SkinDrawAnimationControl.getInstance().openScene(rewards, handOut),
      )
  }

  // --- the diamond tab's draw of runes ---

  get isOpenRuneExtracting(): boolean {
    return ItemTableDataUtils.getItemByTypeQulity(ItemType.rune).length > 0
  }

  requestRuneDraw({ type }: DrawPrizeTableData): void {
    expectGains()
    ServiceMallControl.getInstance().requestC_Role_DrawPrize(type)
  }

  /** A paid draw makes a show of its prizes, and offers the same again. */
  responseRuneDraw({ error, type, prize }: PTCL_S_Role_DrawPrize): void {
    const row = DrawPrizeTableData.getData(type)
    if (error && error <= RUNE_DRAW_ERRORS) hint(`rune_extracting_error_${error}`)
    if (error) endGains()
    else if (!row?.cost.length) showRewards(prize)
    else
      withRewardPopUp(popUp =>
        popUp.openCompensateRewardAnimation(prize, null, () => this.requestRuneDraw(row), row.cost[0]),
      )
  }

  set roleSyncDrawPrize(detail: HashMap<number, PTCL_T_Role_DrawPrizeDetail>) {
    this.role.runeDraws = detail
    this.event('DRAW_CHANGE')
  }

  runeDrawsOf(type: number): PTCL_T_Role_DrawPrizeDetail {
    return this.role.runeDraws?.getObj(type) ?? { daynum: 0, totalNum: 0 }
  }

  freeRuneDrawsLeft({ type, drawNum }: DrawPrizeTableData): number {
    return this.role.runeDraws ? Math.max(0, drawNum - this.runeDrawsOf(type).daynum) : 0
  }

  /** Draws until a rune is certain, after so many draws; 0 if none ever is. */
  getOneRuneExtractingNum(totalNum: number): number {
    const row = DrawPrizeTableData.getData(1)
    const pool = (totalNum ? row?.commonPool : row?.guidePool) ?? []
    let place = -(totalNum % sumOf(pool, ({ num }) => num))
    for (const { num, poolType } of [...pool, ...pool]) {
      place += num
      if (poolType === RUNE_POOL && place > 0) return place
    }
    return 0
  }
}
