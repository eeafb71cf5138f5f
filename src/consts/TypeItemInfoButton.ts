/** The button of a box's pop-up. With 0 it only informs. */
export const TypeItemInfoButton = {
  TYPE_CONFIRM: 1,
  TYPE_BUY: 2,
  TYPE_ADVERT: 3,
  /** With several prices. */
  TYPE_BUY_BOX_1: 4,
  TYPE_BUY_RANDOMBOX_1: 5,
} as const
