/*
 * Draws the player's own table: its seats, the time left, the feast value and the guild's chat.
 * Everything shown is read from the feast store and the guild's data on each draw, so nothing
 * about the table is kept here. Buttons send requests or open other panels, and the table changes
 * once the store has taken the server's answer. The chat has a narrow and a wide form, of which
 * the page of `c_chat` picks one.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ItemPerson, UI_PanelUnionFeastTable } from '@/guicode/viewuicode/game_union'
import { ChatInput } from '@/modules/chat/panel_chat/ChatInput'
import { ChatLines } from '@/modules/chat/panel_chat/ChatLines'
import { curShowEquipmentByHashMap, dress } from '@/modules/game_role_closet/dress'
import { showItem } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { guildSpeaker, SEND_CD } from '../guildSpeaker'
import { VOUnionControl } from '../vo/VOUnionControl'
import { getFeastValue, TableState } from './feastRules'
import { percent, showTableTime, titleOf } from './showFeast'
import { UnionFeastAdditionInfoControl } from './UnionFeastAdditionInfoControl'
import { UnionFeastRewardControl } from './UnionFeastRewardControl'
import { VoUnionFeastControl } from './vos/VoUnionFeastControl'
import type { VoUnionFeastTableData } from './vos/VoUnionFeastTableData'

/** The table at which the player sits, with the talk of the guild. */
export class UnionFeastTableControl extends PartControl<UI_PanelUnionFeastTable> {
  private readonly feast = VoUnionFeastControl.getInstance()
  /**
   * The order matters: the narrow view comes first and the wide one second, since `draw` picks by
   * the selected index of `c_chat` and `unfold` by 0 or 1.
   */
  private readonly chats = [this.view.m_item_chat, this.view.m_item_chat_wide].map(
    view => new ChatLines(view),
  )
  private readonly input = new ChatInput(this, this.view.m_group_send, guildSpeaker(this))

  override initOnceWhenOnShow(): void {
    const { view, feast } = this
    // The table is read at the click, not when the handler is set, as it may have changed by then.
    // No new table is named, so no join follows the leave.
    view.m_btn_leave.onClick(this, () => feast.requestSociatyDinnerTableLeave(feast.tableInfo!.tableUID))
    view.m_btn_reward.onClick(this, () => UnionFeastRewardControl.getInstance().scene.showScene())
    view.m_btn_addition.onClick(this, () =>
      UnionFeastAdditionInfoControl.getInstance().openScene(feast.tableInfo!),
    )
    view.m_btn_extend.onClick(this, () => this.unfold(view.c_chat.page === 'folded'))
  }

  override updateOnShow(): void {
    this.watch(VOUnionControl.getInstance(), 'CHANGE_UNION_CHAT')
    // Each showing starts with the chat folded. This call also redraws.
    this.unfold(false)
  }

  protected override draw(): void {
    const { view, feast } = this
    const table = feast.tableInfo
    // Without a table the view keeps what it last showed, as there is nothing to draw from.
    if (!table) return
    // In seat order: the place in this array is also the index into the guests, who are sorted
    // strongest first.
    const seats = [
      view.m_item_persion1,
      view.m_item_persion2,
      view.m_item_persion3,
      view.m_item_persion4,
      view.m_item_persion5,
    ]
    // Notices share the guild's chat data but are left out here.
    const lines = VOUnionControl.getInstance().vecUnionChatData.filter(({ isNotice }) => !isNotice)
    view.m_txt_title.text = `${titleOf(table)}  ${table.member.length}/${table.config.seats}`
    view.m_loader_dinner.url = table.config.icon_big
    view.m_btn_addition.title = percent(table.additionValue)
    view.m_btn_reward.title = word('union_feast_word_value', feast.serverdata.dinnerValue)
    view.m_btn_leave.visible = table.mayLeave
    view.m_group_send.visible = !PageGlobals.isShieldShareAndChat()
    view.c_seats.pageIf('four', table.config.seats === 4)
    for (const [at, seat] of seats.entries()) this.drawSeat(seat, table, at)
    // When the state's time is up the server is asked for the feast again, since this client
    // doesn't move a table to its next state by itself.
    showTableTime(this, view.m_progressbarTime, table, () => feast.requestSociatyDinnerSyncData())
    this.chats[view.c_chat.selectedIndex].show(lines)
    this.input.draw(SEND_CD)
  }

  private drawSeat(seat: UI_ItemPerson, table: VoUnionFeastTableData, at: number): void {
    // Undefined for a seat that nobody has taken yet.
    const guest = table.member.at(at)
    // While dining, seats 1 and 3 get one page and seats 0, 2 and 4 the other, so that neighbours
    // differ.
    const busy = table.tableState === TableState.dining ? (at % 2 ? 'dining' : 'dining later') : 'waiting'
    // A table with four seats hides the fifth view, whose index 4 isn't below 4.
    seat.visible = at < table.config.seats
    seat.c_state.page = !guest ? 'empty' : table.tableState === TableState.over ? 'served' : busy
    if (!guest) return
    // The guild's roster may not be there, or may lack the guest; `sex` is then undefined and the
    // outfit is looked up without it.
    const { sex } = VOUnionControl.getInstance().ServiceVOSociatyData?.member(guest.roleID) ?? {}
    dress(seat.m_role, curShowEquipmentByHashMap(guest.fashionShow.values[0], sex))
    seat.c_self.pageIf('me', guest.isMe)
    seat.m_txt_name.text = guest.nickName
    // The guest's feast value spread over the seconds of the dinner and rounded down: 12000 with
    // an addition of 0.25 makes 15000, and over 400 seconds that shows as +37.
    seat.m_txt_pop.text = `+${Math.floor(getFeastValue(guest.fightValue, table.additionValue) / this.feast.config.dinnerTime)}`
    showItem(seat.m_prize, guest.prize[0])
  }

  private unfold(isOpen: boolean): void {
    this.view.c_chat.pageIf('open', isOpen)
    // `Number` turns folded into 0 and open into 1, the places of the two views in `chats`.
    this.chats[Number(isOpen)].begin()
    this.input.showEmotes(false)
    this.redraw()
  }
}
