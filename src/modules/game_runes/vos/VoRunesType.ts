/** The constants of the old kind of runes. */
export const VoRunesType = {
  // `holeType` of a rune or a slot.
  SMALL_RUNE_SLOT: 1,
  TRIANGLE_RUNE_SLOT: 2,
  SQUARE_RUNE_SLOT: 3,
  DIAMOND_RUNE_SLOT: 4,
  FINAL_RUNE_SLOT: 5,

  RUNE_SLOT_TYPE_0: 0,
  RUNE_SLOT_TYPE_1: 1,
  RUNE_SLOT_TYPE_2: 2,
  RUNE_SLOT_TYPE_3: 3,

  RUNE_LEVEL_0: 0,
  RUNE_LEVEL_1: 1,
  RUNE_LEVEL_2: 2,
  RUNE_LEVEL_3: 3,
  RUNE_LEVEL_4: 4,
  RUNE_LEVEL_5: 5,

  // The words of attributes.
  RUNE_ARRT_1: 'shl_txt',
  RUNE_ARRT_2: 'gjsd_txt',
  RUNE_ARRT_3: 'bjl_txt',
  RUNE_ARRT_4: 'zssh_txt',
  BIG_RUNE_ARRT_0: 'cheng_txt',
  BIG_RUNE_ARRT_1: 'lv_txt',
  BIG_RUNE_ARRT_2: 'hong_txt',
  ALL_RUNE_ARRT_ALL: 'quanbu_txt',

  SMAL_RUNE_ARRT_1: 1,
  SMAL_RUNE_ARRT_2: 2,
  SMAL_RUNE_ARRT_3: 3,
  SMAL_RUNE_ARRT_4: 4,

  SMALL_RUNE_RESERVE_NUM: 9,
  BIG_RUNE_RESERVE_NUM: 1,
  ALL_RUNE_NUM: 999,

  CHOOSE_BTN_RUNE_TYP_1: 101,
  CHOOSE_BTN_RUNE_TYP_2: 102,
  CHOOSE_BTN_RUNE_TYP_3: 103,
  CHOOSE_BTN_RUNE_TYP_4: 104,
  CHOOSE_BTN_RUNE_TYP_5: 0,
} as const
