/** Names of the events that the game's own parts of the kit fire on display objects. */
export class EventUIExtension {
  /** A list's row was selected; with its index. */
  static readonly LIST_ITEM_SELECTED = 'list_item_selected'
  static readonly LIST_ITEM_UNSELECTED = 'list_item_unselected'
  /** A stepper shows another number; with the number. */
  static readonly NUMBER_CHANGE = 'number_change'
  static readonly NUMBER_CHANGE_MIN = 'number_change_min'
  static readonly NUMBER_CHANGE_MAX = 'number_change_max'
  /** Two rows are to change places; with both child indexes, first chosen first. */
  static readonly LIST_ITEM_SWAP = 'list_item_swap'
}
