/*
 * Fills three boxes with the keys, levels and power demands of mythic-plus rooms, and turns the
 * chosen places back into a filter. Nothing is stored besides the boxes, so the lists behind them
 * must keep their order between filling and reading.
 */
import { word } from '@/globals/word'
import type { UI_ItemMythicFightFilter } from '@/guicode/viewuicode/game_chat'
import { demands, lookOfKey } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { EventUI } from '@/uikit/EventUI'
import type { MythicFilter } from '../vos/VOChatControl'

const keys = MythicPlusUtils.getKeyArray

/** The three boxes by which mythic-plus rooms are filtered. The first choice of each lets all pass. */
export class MythicFilters {
  private readonly boxes = [this.view.m_btn_key, this.view.m_btn_level, this.view.m_btn_fight]

  constructor(
    private readonly view: UI_ItemMythicFightFilter,
    changed: () => void,
  ) {
    const topLevel = Math.max(0, ...keys().map(({ id }) => MythicPlusUtils.getMaxKeyLv(id) ?? 0))
    const levels = Array.from({ length: topLevel }, (_, at) => word('chat_mythic_level', at + 1))
    view.m_btn_key.items = [word('chat_mythic_all_key'), ...keys().map(({ id }) => lookOfKey(id, 1).name)]
    view.m_btn_level.items = [word('chat_mythic_all_level'), ...levels]
    view.m_btn_fight.items = demands().map(power =>
      word(power ? 'chat_mythic_fight_value' : 'chat_mythic_all_fight', power),
    )
    // Done before the listeners are attached, so that setting up the boxes can't call `changed`.
    this.clear()
    for (const box of this.boxes) box.on(EventUI.STATE_CHANGED, this, changed)
  }

  clear(): void {
    for (const box of this.boxes) box.selectedIndex = 0
  }

  get wanted(): MythicFilter {
    const { m_btn_key, m_btn_level, m_btn_fight } = this.view
    // A key stands one place lower in its list than in its box: choice 2 is `keys()[1]`, and
    // choice 0 finds nothing and gives 0. Level 3 stands at place 3.
    return {
      key: keys()[m_btn_key.selectedIndex - 1]?.id ?? 0,
      level: m_btn_level.selectedIndex,
      power: demands()[m_btn_fight.selectedIndex],
    }
  }
}
