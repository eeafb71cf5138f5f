/** Fixed activity ids, and the ids under which the bag keeps the rune sets of teams. */
export class TypeActivityID {
  static readonly ID_ACTIVITY_CHARGE_6_YUAN = 1
  static readonly ID_ACTIVITY_CHARGE_128_YUAN = 2
  static readonly ID_ACTIVITY_NEW_PLAYER_BOX_4 = 4
  static readonly ID_ACTIVITY_NEW_PLAYER_BOX_5 = 5
  static readonly ID_ACTIVITY_NEW_PLAYER_BOX_6 = 6
  static readonly ID_ACTIVITY_OPEN_REBATE = 7
  static readonly ID_ACTIVITY_GEM_SHOP = 40
  static readonly ID_ACTIVITY_RUNE_EXTRACT_49 = 49
  static readonly ID_ACTIVITY_RUNE_EXTRACT_50 = 50
  static readonly ID_ACTIVITY_WEEK_PARTY = 1301
  static readonly ID_ACTIVITY_CHARGE_26_YUAN = 3007
  static readonly ID_ACTIVITY_WEEKENDGIFTBAG = 7201
  static readonly ID_DEFUALT_MYTHIC_PLUS = 900000
  static readonly ID_MYTHIC_PLUS_TEAM1 = 900001
  static readonly ID_MYTHIC_PLUS_TEAM2 = 900002
  static readonly ID_MYTHIC_PLUS_TEAM3 = 900003
  static readonly ID_MYTHIC_PLUS_TEAM4 = 900004
  static readonly ID_MYTHIC_PLUS_TEAM5 = 900005
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE = 900010
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_1 = 900011
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_2 = 900012
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_3 = 900013
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_4 = 900014
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_5 = 900015
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_6 = 900016
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_7 = 900017
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_8 = 900018
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_9 = 900019
  static readonly ID_DEFUALT_UNION_FOREVER_RUNE_10 = 900020
}
