import { word } from '@/globals/word'
import type { UI_ItemUnionBoxList, UI_ViewUnionBox } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { showDrops } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { showPlayer } from '@/modules/panels/players'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyCourageMedalGainWayUtils as Ways } from '@/modules/utils/guild'
import type { BoxEntry } from '@/modules/utils/SociatyBoxTableDataUtils'
import type { SociatyBoxTableData } from '@/staticdata/guild'
import { EventUI } from '@/uikit/EventUI'
import { sumOf } from '@/utils/sumOf'
import { showFlag } from '../showGuild'
import { VOUnionBoxControl } from '../vo/VOUnionBoxControl'
import { SEASON_CD, VOUnionControl } from '../vo/VOUnionControl'
import { showGrade } from './showGrade'
import { UnionDanBoxHelpControl } from './UnionDanBoxHelpControl'
import { UnionDanBoxLeaveAMessageControl } from './UnionDanBoxLeaveAMessageControl'
import { UnionMedalGainWayControl } from './UnionMedalGainWayControl'

/** The season's track of boxes, which climbs with the guild's medals. */
export class UnionDanBoxControl extends PartControl<UI_ViewUnionBox> {
  private readonly guilds = VOUnionControl.getInstance()
  private readonly store = VOUnionBoxControl.getInstance()
  private isFresh = true

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_get_way.onClick(this, () => UnionMedalGainWayControl.getInstance().scene.showScene())
    view.m_btn_detail.onClick(this, () => UnionDanBoxHelpControl.getInstance().scene.showScene())
    view.m_list_union_box.on(EventUI.SCROLL, this, this.showWayUp)
  }

  override updateOnShow(): void {
    this.isFresh = true
  }

  protected override draw(): void {
    const { view, guilds } = this
    const guild = guilds.ServiceVOSociatyData
    if (!guild) return
    const earned = sumOf(Ways.vecTableData, ({ id }) => guilds.getMedalGainValue(id))
    showGrade(view.m_item_duan_loader, guild)
    view.m_txt_current_medal.text = guild.sociatyMedal
    view.m_btn_get_way.title = word('union_medals_today', `${earned}/${Ways.allDayMedal}`)
    view.m_list_union_box.fill(this.store.track, (row, entry) => this.drawEntry(row, entry))
    if (this.isFresh) this.toLowestDue()
    this.isFresh = false
    this.showWayUp()
    this.countdown(view.m_txt_time, SEASON_CD)
  }

  /** The track begins at its foot. A box that has lit the tab may stand far above those that are claimed. */
  private toLowestDue(): void {
    const { store } = this
    const list = this.view.m_list_union_box
    list.scrollPane?.scrollToBottom()
    const due = store.track.findLastIndex(
      ({ m_tableData, levelStart }) => !levelStart && store.stateOf(m_tableData) === 'can be claimed',
    )
    if (due >= 0) list.scrollToView(due)
  }

  private get medals(): number {
    return this.guilds.ServiceVOSociatyData?.sociatyMedal ?? 0
  }

  /** An arrow tells that the medals reach above what is in view. */
  private showWayUp(): void {
    const list = this.view.m_list_union_box
    const { track } = this.store
    const { scrollY, contentHeight } = list.scrollPane!
    const first = track[Math.floor((Math.max(0, scrollY) / contentHeight) * track.length)]
    this.view.c_state.pageIf('further up', scrollY > 0 && first && this.medals > first.from)
  }

  private drawEntry(row: UI_ItemUnionBoxList, { m_tableData: box, levelStart, from, to }: BoxEntry): void {
    row.m_pro_condmedal.max = to - from
    row.m_pro_condmedal.value = Math.max(0, Math.min(this.medals, to) - from)
    row.c_kind.pageIf('level', levelStart)
    showFlag(row.m_item_loder_union, { ...this.guilds.sociatySynData, sociatyLevel: box.condLevel })
    row.m_txt_union_lv_reward.text = word('union_dan_box_level', box.condLevel)
    row.m_txt_medal.text = box.condMedal
    for (const part of [row, row.m_item_box]) part.c_state.page = this.store.stateOf(box)
    row.m_item_box.setClick(row, () => this.tapped(box))
    row.m_btn_write.visible = !levelStart && this.store.stateOf(box) === 'claimed'
    row.m_btn_write.setClick(row, () => this.tapped(box))
    showDrops(row.m_list_reward, levelStart ? [] : box.prize)
    const writer = this.store.writerOn(box.id) ?? standIn(box)
    showPlayer(row, writer)
    row.m_txt_msg.text = writer.msg
  }

  private tapped(box: SociatyBoxTableData): void {
    const state = this.store.stateOf(box)
    if (state === 'not reached') hint('union_box_needs', box.condMedal, box.condLevel)
    else if (state === 'claimed') UnionDanBoxLeaveAMessageControl.getInstance().openScene(box.id)
    else SendSociaty.__cs__p_sociaty_rolereceivesociatyboxprize({ boxID: box.id })
  }
}

/** Speaks on a box until a member has. */
const standIn = ({ random_default: [first] }: SociatyBoxTableData) => ({
  nickName: word(first.default_sign_1),
  msg: word(first.default_sign_2),
  headID: first.default_headID,
  headFrameID: first.default_headFrameID,
})
