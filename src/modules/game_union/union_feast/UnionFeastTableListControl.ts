/*
 * Lists the guild's tables and lets the player open one, look at one or take a seat. The rows come
 * from the store's list, which is requested while the panel is shown and again when a row's time
 * runs out. One check, `whyNoSeat`, both greys the join button and stops the click, so the two
 * agree on the reasons. A player without a table sends the join at once; one who has a table gets
 * a dialog first.
 */
import type { WordKey } from '@/globals/words'
import { type UI_ItemUnionFeastTableItem, UI_ViewUnionFeastTableList } from '@/guicode/viewuicode/game_union'
import { curShowEquipmentByHashMap, fetchOutfits } from '@/modules/game_role_closet/dress'
import { hint } from '@/modules/hint/hint'
import { fitToList } from '@/modules/panels/fitToList'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { SeatDialog } from './FeastPanel'
import { TableState } from './feastRules'
import { percent, rewardsLeftText, showGuests, showTableTime, titleOf } from './showFeast'
import { UnionFeastCreateTableControl } from './UnionFeastCreateTableControl'
import { UnionFeastJoinTableControl } from './UnionFeastJoinTableControl'
import type { VoUnionFeastTableData } from './vos/VoUnionFeastTableData'

/** The guild's open tables. */
export class UnionFeastTableListControl extends SeatDialog<UI_ViewUnionFeastTableList> {
  static readonly getInstance = single(
    () => new UnionFeastTableListControl(UI_ViewUnionFeastTableList, guildScenes.feastTables),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_create.onClick(this, () => UnionFeastCreateTableControl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    super.updateOnShow()
    // The store's list changes only with a reply from the server, so it has to be asked for.
    this.keepFresh(() => this.feast.requestSociatyDinnerTableList())
  }

  protected drawDialog(): void {
    const { view } = this
    const { tablelist, tableInfo } = this.feast
    // An empty list counts as empty only when no reply to the list request is still awaited;
    // otherwise the empty page would show before the tables are known.
    view.c_tables.pageIf('some', tablelist.length || isComing(sociaty.Sociaty_Dinner_Table_List))
    // A table whose dinner is over no longer counts as a seat, though the store may still hold it.
    view.c_state.pageIf('seated', tableInfo && tableInfo.tableState !== TableState.over)
    view.m_txt_receive_num.text = rewardsLeftText()
    // Grey when no rewards are left today, or when it is too late for a new table's dinner to end
    // in time.
    view.m_btn_create.grayed = !!this.feast.whyNoTable
    view.m_list_table.fill(tablelist, (row, table) => this.drawTable(row, table))
    fitToList(view, view.m_list_table)
    // Unlike in the rows, no request follows the end of this countdown.
    if (tableInfo) showTableTime(this, view.m_progressbar, tableInfo)
  }

  private drawTable(row: UI_ItemUnionFeastTableItem, table: VoUnionFeastTableData): void {
    const { feast } = this
    // Whoever sits down finds the guests dressed.
    fetchOutfits(table.member.map(({ fashionShow }) => curShowEquipmentByHashMap(fashionShow.values[0])))
    // The button shows for a table that still gathers guests, isn't the player's own, and only if
    // the player is free to go. A host whose table is gathering may not leave, so they see no join
    // button in any row; once their dinner is over they do.
    const mayJoin =
      table.tableState === TableState.assembling &&
      !table.isMe &&
      !(feast.tableInfo && !feast.tableInfo.mayLeave)
    row.c_isMe.pageIf('mine', table.isMe)
    row.m_loader_icon.url = table.config.icon_small
    row.m_txt_title.text = titleOf(table)
    row.m_txt_addition.text = percent(table.additionValue)
    row.m_btn_join.visible = mayJoin
    // A full table, or a day without rewards left, greys the button but doesn't hide it.
    row.m_btn_join.grayed = !!this.whyNoSeat(table)
    row.m_btn_join.setClick(row, () => this.join(table))
    row.m_btn_info.setClick(row, () => UnionFeastJoinTableControl.getInstance().openScene(table, false))
    showGuests(row.m_list_member, table)
    showTableTime(this, row.m_progress, table, () => feast.requestSociatyDinnerTableList())
  }

  /**
   * The daily limit is checked first because it holds for every table, so a full table still gives
   * the limit as the reason.
   */
  private whyNoSeat({ isFull }: VoUnionFeastTableData): WordKey | undefined {
    if (this.feast.rewardsLeft <= 0) return 'union_feast_word_daily_reward_max_time'
    return isFull ? 'union_feast_word_errcode_21' : undefined
  }

  /**
   * The reason is worked out again at the click, as the rewards left may have changed since the
   * row was drawn. A player with a table can't simply send a join: the store sends it only after
   * the server has confirmed the leave.
   */
  private join(table: VoUnionFeastTableData): void {
    const refusal = this.whyNoSeat(table)
    if (refusal) hint(refusal)
    else if (this.feast.tableInfo) UnionFeastJoinTableControl.getInstance().openScene(table, true)
    else SendSociaty.__cs__p_sociaty_dinner_table_join({ tableId: table.tableUID })
  }
}
