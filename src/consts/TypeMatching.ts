export class TypeMatching {
  static readonly MATCH_TYPE_BATTLE = 0
  static readonly MATCH_TYPE_COOPER = 1
  static readonly MATCH_TYPE_RANDOM_ARENA = 2
  static readonly MATCH_TYPE_GOLD_LEAGUE = 3
  static readonly MATCH_TYPE_NEWYEAR_COOPERATION = 4
  static readonly MATCH_TYPE_COPY_ARENA = 5
  static readonly MATCH_TYPE_LIMIT_CHALLENGE = 6
  static readonly MATCH_TYPE_UNION_BOSS = 7
  static readonly MATCH_TYPE_WIN_STREAK = 8
  static readonly MATCH_TYPE_BOSS_REWARD_ORDER = 9
  static readonly MATCH_TYPE_KINGS_LEAGUE = 10
  static readonly MATCH_TYPE_HUNTING = 11
  static readonly MATCH_TYPE_DUEL_MATCH = 12
  static readonly MATCH_TYPE_GOD_VS_DEMON = 13
  static readonly MATCH_TYPE_MYTHIC_PLUS = 14
  static readonly MATCH_TYPE_UNION_FOREVER_RESOUND = 15
}
