export class TypeMatchRule {
  static readonly MATCH_RULE_TYPE_BATTLE = 1
  static readonly MATCH_RULE_TYPE_COOPERATION = 2
  static readonly MATCH_RULE_TYPE_DUEL = 3
  static readonly MATCH_RULE_TYPE_RANDOM_ARENA = 4
  static readonly MATCH_RULE_TYPE_GOLDENLEAGUE = 5
  static readonly MATCH_RULE_TYPE_ACTIVITTY_COOPERATION = 6
  static readonly MATCH_RULE_TYPE_MIRROR_ARENA = 7
  static readonly MATCH_RULE_TYPE_LIMITCHALLENGE = 8
  static readonly MATCH_RULE_TYPE_TOTALWIN = 9
  static readonly MATCH_RULE_TYPE_SOCIATYWAR = 10
  static readonly MATCH_RULE_TYPE_KINGSLEAGUE = 11
}
