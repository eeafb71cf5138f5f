import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { FreeChoices } from '@/common/net/FreeChoices'
import type { Given, Message } from '@/common/net/Message'
import { followServerDay } from '@/common/time/setServerTime'
import { Dispatcher } from '@/engine/Dispatcher'
import type { Point } from '@/engine/Point'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { DropType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { Enum_ROLE_ATTR_VALUES as Attr, Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import type { PTCL_S_Role_SynRoleData } from '@/modules/protocol/login'
import type { PTCL_T_Role_FightTypeData } from '@/modules/protocol/records'
import { SendRole } from '@/modules/protocol/role'
import type { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { qualityOf } from '@/modules/utils/items'
import { RoleScoreGradeTableDataUtils, RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { setting, settingText } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import type { RoleScoreGradeTableData } from '@/staticdata/leagues'
import { root } from '@/uikit/root'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { ItemUtils } from '@/utils/ItemUtils'
import { single } from '@/utils/single'
import { attributeFields } from './attributeFields'
import { SCORE_UNKNOWN, VOMe } from './VOMe'

/** The resources that the record counts, and the settings that name their items. */
const RESOURCES = [
  ['gold', 'item_id_gold'],
  ['diamond', 'item_id_diamond'],
  ['rainbow', 'item_id_rainbow'],
  ['colours_silk', 'item_id_colours'],
  ['gold_mask', 'item_id_gold_mask'],
  ['gold_pick', 'item_id_goldpick'],
  ['evolve_stone', 'item_id_evolve_stone'],
] as const

type MeEvent =
  /** With the attribute's index; without one when the resources were counted anew. */
  | 'RESORCE_CHANGE'
  /** The counters of `voRole.information`. */
  | 'INFORMATION_CHANGE'
  /** The role's data have come, at a login. */
  | 'ROLE_SYNCED'
  | 'PLEYER_LEVEL_CHANGE'
  | 'SERVER_REFRESH_TIME'
  /** The trophies are about to rise above `score_old`: the record still holds those before. */
  | 'ADD_SCORE'
  | 'ADD_MAXSCORE'
  | 'ALIPAYHOMETASK_UPDATE'
  | 'PLEYER_MINIGAME_CHANGE'
  /** What the client keeps for itself, such as that the player has looked at something. */
  | 'CLIENT_DATA_CHANGE'
  /** The server has opened or closed functions: `gmOnOffMap`. */
  | 'SWITCHES_CHANGE'

/** Keeps the player's own role as the server tells it, and announces every change. */
export class MeControl extends Dispatcher<MeEvent> {
  static readonly getInstance = single(() => new MeControl())

  /** Always the same object. */
  readonly voRole = perRole(() => new VOMe())

  /** Flies a reward to its counter. The resource bar's animation puts itself here. */
  startFlyItem = (_from: Point, _item: VOItemBase, _layerType: number): void => {}
  m_flyItemLayerType = 5
  /** The theme box keeps the medals, and puts itself here. */
  countThemeMedals = (): number => 0

  private readonly role = perRole(() => ({
    isRegister: false,
    delayRefreshData: false,
    /** As the server has told them, by index. */
    attributes: new Map<number, number>(),
  }))
  private readonly choices = new Map<number, FreeChoices<number>>()

  /** The role was created since the player last stood at the login. */
  get isRegister(): boolean {
    return this.role.isRegister
  }
  set isRegister(isNew: boolean) {
    this.role.isRegister = isNew
  }

  get gmOnOffMap(): HashMap<number, number> {
    return this.voRole.gmOnOffMap
  }
  /** Gift codes and apprentices stay as they were when the server says nothing of them. */
  set gmOnOffMap(switches: HashMap<number, number>) {
    const { voRole } = this
    const isOn = (id: number, otherwise: boolean): boolean => !!(switches.getObj(id) ?? otherwise)
    voRole.gmOnOffMap = switches
    voRole.GMOpenAdTicks = isOn(Enum_ONOFF_ID.ONOFF_ID_AD, false)
    voRole.GMOpenCDKEY = isOn(Enum_ONOFF_ID.ONOFF_ID_CDKEY_OPEN, voRole.GMOpenCDKEY)
    voRole.isOffApprentice = isOn(Enum_ONOFF_ID.ONOFF_ID_APPRENTICE, voRole.isOffApprentice)
    this.event('SWITCHES_CHANGE')
  }

  // --- what the server tells ---

  recieveRoleSelfSync(message: PTCL_S_Role_SynRoleData): void {
    const { currTime, roleId, strId, bCancelAccount, cancelAccountLeftTime, miniGameData } = message
    const { voRole } = this
    Object.assign(voRole, { currTime, roleId, strId, bCancelAccount, cancelAccountLeftTime, miniGameData })
    voRole.playName = message.roleName
    voRole.clientDataIntMap = message.clientData.intMap
    if (bCancelAccount && cancelAccountLeftTime)
      GameCDControl.getInstance().update('CD_DESTORY_ACCOUNT', cancelAccountLeftTime)
    voRole.score = SCORE_UNKNOWN
    this.__itemUpdate_changeHandler()
    this.updateRoleAttrValues(message.roleAttrValue)
    voRole.information = message.information
    const { isRecharge, isUse, isNewYearCooprationUse } = message.cooperationVipData
    this.setCooperationVipData(isRecharge, isUse, isNewYearCooprationUse)
    this.stopDelayRefreshData()
    this.event('ROLE_SYNCED')
  }

  updateRoleAttrValues({ keys, values }: HashMap<number, number>): void {
    for (const [at, index] of keys.entries()) this.updateRoleAttrValue(index, values[at])
  }

  updateRoleAttrValue(index: number, told: number, fire = true): void {
    this.role.attributes.set(index, told)
    const value = this.choices.get(index)?.over(told) ?? told
    const field = attributeFields[index]
    if (field) this.voRole[field] = value
    switch (index) {
      case Attr.ROLE_ATTR_SCORE:
        this.updateScore(value)
        break
      case Attr.ROLE_ATTR_LIFTTIME_CARD:
        this.voRole.lifeTimeCard = value ? 1 : 0
        break
      case Attr.ROLE_ATTR_DAY_REFRESH_TIME:
        if (value) followServerDay(value)
        this.event('SERVER_REFRESH_TIME')
        break
      case Attr.ROLE_ATTR_LEVEL:
        this.event('PLEYER_LEVEL_CHANGE')
        break
      case Attr.ROLE_ATTR_MAX_SCORE:
        this.event('ADD_MAXSCORE')
        break
      case Attr.ROLE_ATTR_ZFB_ADDHOMEPAGE:
        this.event('ALIPAYHOMETASK_UPDATE', index)
    }
    if (fire) this.event('RESORCE_CHANGE', index)
  }

  /** Counts the resources in the bag. */
  __itemUpdate_changeHandler(): void {
    for (const [field, item] of RESOURCES) this.voRole[field] = game.ownCount(setting(item), DropType.item)
    this.event('RESORCE_CHANGE')
  }

  setCooperationVipData(isRecharge: boolean, isUse: boolean, isNewYearCooprationUse: boolean): void {
    this.voRole.coopRecharge = isRecharge
    this.voRole.speedup = isUse
    this.voRole.activeSpeedup = isNewYearCooprationUse
  }

  private updateScore(score: number): void {
    const { voRole } = this
    if (score > voRole.score_old) this.event('ADD_SCORE')
    voRole.score_old = voRole.score === SCORE_UNKNOWN ? score : voRole.score
    voRole.score = score
  }

  /** The player has been shown the last change of their trophies. */
  resetScoreOld(): void {
    this.voRole.score_old = this.voRole.score
  }

  // --- what the client tells ---

  getClintDataByType(key: ClientSlot): number {
    return this.voRole.clientDataIntMap.getObj(key) ?? 0
  }

  /** Holds at once, and the server keeps it for the next login. */
  setClintData(intKey: ClientSlot, intValue: number): void {
    const isNew = this.getClintDataByType(intKey) !== intValue
    this.voRole.clientDataIntMap.putObj(intKey, intValue)
    SendRole.__cs__p_role_updateclientint({ intKey, intValue })
    if (isNew) this.event('CLIENT_DATA_CHANGE')
  }

  /** Asks for something that costs nothing, and that the server keeps as an attribute: a head, a board. It shows at once. */
  choose<Asked>(message: Message<Asked>, content: Given<Asked>, index: number, value: number): void {
    const showAgain = (): void => this.updateRoleAttrValue(index, this.role.attributes.get(index) ?? 0)
    const choices = this.choices.get(index) ?? new FreeChoices<number>(showAgain)
    this.choices.set(index, choices)
    choices.ask(message, content, () => value)
  }

  sendClientlog(text: string): void {
    SendRole.__cs__p_role_clientlog({ text })
  }

  // --- rewards on their way to the resource bar ---

  /** While it is on, screens keep their old amounts, so that the new ones appear when the rewards have flown. */
  get DelayRefreshData(): boolean {
    return this.role.delayRefreshData
  }

  starDelayRefreshData(): void {
    this.role.delayRefreshData = true
  }

  stopDelayRefreshData(): void {
    this.role.delayRefreshData = false
  }

  /** Adds a copy of a reward to those that wait to fly; equal ones fly as one. */
  updateRewardList({ id, isVirtualItem, count }: VOItemBase): void {
    const list = this.voRole.updateRewardList
    const known = list.find(each => each.id === id && each.isVirtualItem === isVirtualItem)
    if (known) {
      known.serverData.count += count
      return
    }
    const copy = isVirtualItem
      ? VOItemFactory.createItemDataBy(id, true, count)
      : VOItemFactory.createItemDataBy(id, false, count)
    if (copy) list.push(copy)
  }

  checkMoveRewardItem(): void {
    const rewards = this.voRole.updateRewardList.splice(0)
    for (const item of rewards) this.startFlyItem(root.middle, item, this.m_flyItemLayerType)
    if (rewards.length) this.stopDelayRefreshData()
  }

  // --- questions ---

  isMe(roleId: Int64 | undefined): boolean {
    return !this.voRole.roleId.isZero() && this.voRole.roleId.equal(roleId)
  }

  isVip(): boolean {
    return this.voRole.privilege_vip > 0
  }

  get ThemeMedalNum(): number {
    return this.countThemeMedals()
  }

  /**
   * So many trophies the player must still win for what opens at their best score, and stays open. They win them from
   * today's score on, which may be below their best. 0: it is open.
   */
  trophiesMissingFor(bestScore: number): number {
    const { score, maxScore } = this.voRole
    return maxScore < bestScore ? bestScore - Math.max(0, score) : 0
  }

  getFightData(fightType: number): PTCL_T_Role_FightTypeData | undefined {
    return this.voRole.information.fightData.typeData.getObj(fightType)
  }

  getMaxGradeTableData(): RoleScoreGradeTableData | undefined {
    return RoleScoreGradeTableDataUtils.getGradeTableDateByScore(this.voRole.maxScore)
  }

  getCurrentGradeTableData(): RoleScoreGradeTableData | undefined {
    return RoleScoreGradeTableDataUtils.getGradeTableDateByScore(Math.max(0, this.voRole.score))
  }

  /** The badge of the trophies. */
  getLevelIcon(): string {
    return RoleScoreTableDataUtils.getIcon(Math.max(0, this.voRole.score))
  }

  /** As others see it: an item, or the player's picture at their host. */
  get head(): { readonly headID: number; readonly headUrl?: string } {
    return this.showsHostHead
      ? { headID: 0, headUrl: PageGlobals.getUserInfo_WeChat().avatarUrl }
      : { headID: this.voRole.headID }
  }

  getHeadIcon(): string {
    return ItemUtils.getHeadPicture(this.head.headID, this.head.headUrl)
  }

  /** Some frames take the colour of the head's quality. */
  getHeadFrameIcon(): string {
    const { headID, headFrameID } = this.voRole
    if (headID <= 0) return ''
    if (!settingText('player_head_id_need_quality').split(',').includes(String(headFrameID)))
      return ItemTableData.getData(headFrameID)?.icon ?? ''
    const quality = this.showsHostHead ? 0 : qualityOf(headID)
    return quality > 0
      ? settingText(`player_head_quality_resource_url${quality}`)
      : settingText('player_head_default_resource_url')
  }

  private get showsHostHead(): boolean {
    const isAllowed = PageGlobals.isWeChatGame() && PageGlobals.login_is_authorization_userInfo()
    return isAllowed && this.voRole.wechat_headIcon === 1
  }
}
