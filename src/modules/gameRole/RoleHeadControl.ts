import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import {
  UI_ItemRoleBoardLine,
  UI_ItemRoleHeadGroup,
  type UI_ItemRoleLook,
  UI_ItemRoleLookLine,
  UI_ViewRoleHead,
} from '@/guicode/viewuicode/game_role'
import { VOExpressionControl } from '@/modules/game_expression/vos/VOExpressionControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showRolePrompt } from '@/modules/items/showRolePrompt'
import { MeControl } from '@/modules/me_data/MeControl'
import { Tabs } from '@/modules/panels/Tabs'
import { ItemClientChatBubble } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { TimeUtils } from '@/utils/TimeUtils'
import { EmojiSlots, playEmoji } from './EmojiSlots'
import { roleScenes } from './scenes'
import { showOwnHead } from './showRoleCard'
import { bubbles, frames, heads, type Look, mapSkins } from './vos/looks'

const PER_LINE = 4
/** Of map skins, whose whole board is seen. */
const WIDE_PER_LINE = 2

/** The list holds headings, and lines of cells. */
type Row = { readonly title: string; readonly bonus: number } | Look[]

function groupOf(title: string, looks: readonly Look[], perLine: number): Row[] {
  const bonus = sumOf(looks, look => (look.isGet && look.bonus) || 0)
  const lines = Array.from({ length: Math.ceil(looks.length / perLine) }, (_, at) =>
    looks.slice(at * perLine, (at + 1) * perLine),
  )
  return looks.length ? [{ title, bonus }, ...lines] : []
}

/** The player's appearance: portrait, frame, chat bubble, emotes and board. What is worn changes when the server says so. */
export class RoleHeadControl extends PanelControl<UI_ViewRoleHead> {
  static readonly getInstance = single(() => new RoleHeadControl(UI_ViewRoleHead, roleScenes.head))

  declare private tabs: Tabs<'head' | 'frame' | 'bubble' | 'emoji' | 'map'>
  declare private slots: EmojiSlots

  override initOnceWhenOnShow(): void {
    const { view } = this
    const opened = (): void => this.slots.letGo()
    this.slots = new EmojiSlots(view, () => this.redraw())
    // A tap puts a look on. The list must not move the next one under the finger.
    view.m_list_look.scrollOnClick = false
    this.tabs = new Tabs(
      this,
      {
        head: { title: 'UI_describe_79', opened },
        frame: { title: 'UI_describe_80', opened },
        bubble: { title: 'role_head_tab_bubble', opened },
        emoji: { title: 'role_head_tab_emoji', opened },
        map: { title: 'role_head_tab_map', opened },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_show_type },
    )
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(VOExpressionControl.getInstance(), 'EXPRESSION_CHANGE')
  }

  override updateOnHide(): void {
    this.slots.letGo()
  }

  protected override draw(): void {
    const { view } = this
    const { playName, chatBubbleID } = MeControl.getInstance().voRole
    const looks = {
      head: heads,
      frame: frames,
      bubble: bubbles,
      emoji: () => this.slots.looks,
      map: mapSkins,
    }[this.tabs.current]()
    const isWide = this.tabs.current === 'map'
    const perLine = isWide ? WIDE_PER_LINE : PER_LINE
    const lineUrl = (isWide ? UI_ItemRoleBoardLine : UI_ItemRoleLookLine).url
    const rows = [
      ...groupOf(
        word('role_head_group_have'),
        looks.filter(look => look.isGet),
        perLine,
      ),
      ...groupOf(
        word('role_head_group_not_have'),
        looks.filter(look => !look.isGet),
        perLine,
      ),
    ]
    showOwnHead(view.m_itemHead)
    showRolePrompt(view.m_item_prompt)
    view.m_txt_name.text = playName
    view.m_item_bubble.c_ID.selectedIndex = ItemClientChatBubble.getData(chatBubbleID)?.controller ?? 0
    this.slots.draw()
    view.m_list_look.fillMixed(
      rows,
      row => (Array.isArray(row) ? lineUrl : UI_ItemRoleHeadGroup.url),
      (line, row) => this.drawRow(line, row),
    )
  }

  private drawRow(line: Component, row: Row): void {
    if (Array.isArray(row))
      return void (line as UI_ItemRoleLookLine).m_list.fill(row, (cell, look) => this.drawLook(cell, look))
    const { m_txt_title, m_txt_add } = line as UI_ItemRoleHeadGroup
    m_txt_title.text = row.title
    m_txt_add.text = row.bonus ? word('role_head_group_add', row.bonus) : ''
  }

  private drawLook(cell: UI_ItemRoleLook, look: Look): void {
    const { price } = look
    cell.name = `look_${look.id}`
    cell.icon = look.icon
    cell.c_quality.selectedIndex = look.quality
    cell.c_state.page = look.isEquip ? 'worn' : look.isGet ? 'owned' : price ? 'for sale' : 'locked'
    cell.m_txt_name.text = look.name
    cell.m_txt_add.text = look.bonus ? `+${look.bonus}%` : ''
    cell.m_loader_tag.url = look.tag ?? ''
    cell.m_txt_price.text = typeof price === 'object' ? price.dropNum : price
    cell.m_loader_price.url =
      (typeof price === 'object' && ItemTableData.getData(price.dropID)?.icon_small) || ''
    this.countdown(cell.m_txt_time, look.countdown)
    if (look.lasts) cell.m_txt_time.text = TimeUtils.formaterTwoUnit(look.lasts)
    cell.setClick(cell, () => {
      if (this.tabs.current === 'emoji' && look.isGet) playEmoji(cell, look.id)
      look.tap(cell)
    })
  }
}
