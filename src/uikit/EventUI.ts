/** Names of the events that UI objects fire on their display object, and controllers on themselves. */
export class EventUI {
  static readonly STATE_CHANGED = 'fui_state_changed'
  static readonly CLICK_ITEM = 'fui_click_item'
  static readonly SCROLL = 'fui_scroll'
  static readonly SCROLL_END = 'fui_scroll_end'
  static readonly DRAG_MOVE = 'fui_drag_move'
  static readonly DRAG_END = 'fui_drag_end'
  static readonly DROP = 'fui_drop'
}
