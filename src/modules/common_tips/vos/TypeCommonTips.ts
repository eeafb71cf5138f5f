/** Kinds of the common tip panels. */
export class TypeCommonTips {
  static readonly Common_Tips_type_0 = 0
  static readonly Common_Tips_type_1 = 1
  /** Reports the opponent of a fight. */
  static readonly Common_Tips_type_2 = 2
  /** Uses an advertisement ticket, or buys one. */
  static readonly Common_Tips_type_3 = 3
  /** From here to 7, and from 11 on: asks, then runs the caller's handler. */
  static readonly Common_Tips_type_4 = 4
  static readonly Common_Tips_type_5 = 5
  static readonly Common_Tips_type_6 = 6
  static readonly Common_Tips_type_7 = 7
  /** The same, with a way to the month card. */
  static readonly Common_Tips_type_8 = 8
  /** Warns in two steps before equipment is used up. */
  static readonly Common_Tips_type_9 = 9
  /** Only says something. */
  static readonly Common_Tips_type_10 = 10
  static readonly Common_Tips_type_11 = 11
  static readonly Common_Tips_type_12 = 12
  static readonly Common_Tips_type_13 = 13

  /** Filters: quality and job of heroes; position, job and quality of equipment. */
  static readonly COMMON_CHECK_BOX_1 = 1
  static readonly COMMON_CHECK_BOX_2 = 2
  static readonly COMMON_CHECK_BOX_3 = 3
  static readonly COMMON_CHECK_BOX_4 = 4
  static readonly COMMON_CHECK_BOX_5 = 5

  /** Odds of a draw by the quality of rune stones. */
  static readonly COMMON_ODDS_TYPE = 1
}
