import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { GameConfig } from '@/globals/GameConfig'
import { hostPicture, needsPermission } from '@/globals/hostPicture'
import { PageGlobals } from '@/globals/PageGlobals'
import { type UI_ItemRoleLevel, UI_ViewRoleInfo } from '@/guicode/viewuicode/game_role'
import { openApprentices } from '@/modules/game_apprentice/apprenticeWays'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { arePartnersOpen, openPartners } from '@/modules/game_partner/partnerWays'
import { dress } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role } from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { hostButton } from '@/utils/hostButton'
import { single } from '@/utils/single'
import { chestQueue, doubleMedal, ownHonours, ownMarks, showHonour, showHonours } from '../honours'
import { OWN_SCORE } from '../ownScore'
import { RoleRenameControl } from '../panel_roleRename/RoleRenameControl'
import { RoleHeadControl } from '../RoleHeadControl'
import { roleScenes } from '../scenes'
import { copyId, idText, showOwnHead, showRecord } from '../showRoleCard'
import type { VOItemRoleScore } from '../vos/VOItemRoleScore'
import { VOItemRoleScoreControl } from '../vos/VOItemRoleScoreControl'
import { VoHonourPrivilegeControl } from '../vos/VoHonourPrivilegeControl'

const HostButton = { removed: -1, forProfile: 1 } as const

/** The player's own profile. */
export class RoleInfoControl extends PanelControl<UI_ViewRoleInfo> {
  static readonly getInstance = single(() => new RoleInfoControl(UI_ViewRoleInfo, roleScenes.info))

  private readonly me = MeControl.getInstance()
  private readonly store = VoHonourPrivilegeControl.getInstance()
  private isLadderPlaced = false

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const one of [view.m_itemHead, view.m_btn_head])
      one.onClick(this, () => RoleHeadControl.getInstance().scene.showScene())
    view.m_btn_rename.onClick(this, () => RoleRenameControl.getInstance().scene.showScene())
    view.m_btn_copy.onClick(this, () => copyId(this.me.voRole.strId))
    view.m_btn_apprentice.onClick(this, openApprentices)
    view.m_btn_partner.onClick(this, () => openPartners())
    view.m_btn_gender.onClick(this, () => view.c_show_gender.pageIf('open', true))
    view.m_mask_gender.onClick(this, () => view.c_show_gender.pageIf('open', false))
    for (const [sex, button] of [view.m_btn_male, view.m_btn_female, view.m_btn_secret].entries())
      button.onClick(this, () => {
        view.c_show_gender.page = 'shut'
        if (sex !== this.me.voRole.sex) this.me.choose(role.Role_ModifySex, { sex }, Attr.ROLE_ATTR_SEX, sex)
      })
  }

  override updateOnShow(): void {
    this.watch(this.me, 'RESORCE_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(this.store, 'HONOUR_CHANGE')
    this.keepFresh(() => this.store.requestC_Role_GetCountryProvinceRankInfo(this.me.voRole.strId))
    this.view.c_show_gender.page = 'shut'
    this.isLadderPlaced = false
    const scenes = SceneControl.getInstance()
    for (const event of ['EVENT_SCENE_OPEN', 'EVENT_SCENE_CLOSE'] as const)
      this.hear(scenes, event, this.setWeChat_BTN)
  }

  override updateOnHide(): void {
    this.removeHostButton()
  }

  protected override draw(): void {
    const { view } = this
    const { voRole } = this.me
    const steps = VOItemRoleScoreControl.getInstance().getAllRoleScoreData()
    view.m_btn_partner.grayed = !arePartnersOpen()
    view.m_btn_apprentice.grayed = !VoApprenticePageControl.getInstance().isAvailable
    showOwnHead(view.m_itemHead)
    dress(view.m_item_figure, VORoleClosetControl.getInstance().curShowEquipment)
    view.m_txt_name.text = voRole.playName
    view.m_txt_ID.text = idText(voRole.strId)
    view.m_txt_sociaty.text = VOUnionControl.getInstance().sociatySynData.sociatyName
    view.m_itemLv.m_txt_lv.text = voRole.level
    view.m_btn_gender.c_gender.selectedIndex = voRole.sex
    view.m_btn_wechat_authorization.visible = needsPermission()
    showRecord(view.m_item_record, voRole, voRole.information.fightData)
    showHonours(view.m_list_honour, ownHonours())
    showHonour(view.m_btn_king_signet, ownMarks())
    showHonour(view.m_btn_double_medal, doubleMedal())
    showHonour(view.m_btn_auto_queue, chestQueue())
    view.m_list_level.fill(steps, (cell, step) => showStep(cell, step, voRole.score))
    if (!this.isLadderPlaced) this.updateScrollPanel(steps.findIndex(step => step.isCurrent))
  }

  /** Only the host's own button may ask for the player's picture. It lies over ours, and would lie over panels. */
  private setWeChat_BTN(): void {
    if (!this.isOnStage || !needsPermission()) return
    if (SceneControl.getInstance().getLastScene() !== this.scene) return void this.removeHostButton()
    const { btnPoint, ...size } = hostButton(this.view.m_btn_wechat_authorization)
    GameConfig.setBtnSize({ point: { btnPoint }, btn: { ...size, btn_type: HostButton.forProfile } })
    GameConfig.setUserInfoBtn(() => {
      this.removeHostButton()
      if (hostPicture()) this.store.recieveC_Role_SetUrlHead(hostPicture(), true)
      this.redraw()
    })
    GameConfig.setBtn_ShowOrDestroy(HostButton.forProfile)
  }

  private removeHostButton(): void {
    if (PageGlobals.isWeChatGame()) GameConfig.setBtn_ShowOrDestroy(HostButton.removed)
  }

  private updateScrollPanel(current: number): void {
    const list = this.view.m_list_level
    const start = current * (list.getChildAt(0)?.width ?? 0)
    this.isLadderPlaced = true
    list.scrollPane?.scrollTo(start - setting('level_scroll_offset'), 0)
  }
}

function showStep(cell: UI_ItemRoleLevel, step: VOItemRoleScore, score: number): void {
  cell.m_txt_value.text = step.showValue
  cell.m_txt_level.text = step.tableData?.scoreLevel
  cell.m_loader_icon.url = step.tableData?.icon ?? ''
  cell.c_state_type.pageIf('reached', step.isFinish)
  cell.c_state_nextPro.pageIf('goes on', step.nextMax || step.isTop)
  cell.m_progerss_value.max = step.nextMax || 1
  cell.m_progerss_value.value = step.isTop ? 1 : Math.min(step.nextValue, step.nextMax)
  cell.m_progerss_value.m_title.visible = false
  cell.m_txt_own.text = step.isCurrent ? score : ''
  cell.m_txt_own.x =
    OWN_SCORE.from +
    ((OWN_SCORE.to - OWN_SCORE.from) * cell.m_progerss_value.value) / cell.m_progerss_value.max
}
