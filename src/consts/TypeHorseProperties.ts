/** What a mount improves. */
export class TypeHorseProperties {
  static readonly HORSE_TYPE_NONE = 0
  static readonly HORSE_TYPE_HP_RATIO = 1
  static readonly HORSE_TYPE_ATK_RATIO = 2
  static readonly HORSE_TYPE_HIT_PERCENT = 3
  static readonly HORSE_TYPE_MISS_PERCENT = 4
  static readonly HORSE_TYPE_SKILL_WEIGHT = 5
  static readonly HORSE_TYPE_CRITICAL_FACTOR = 6
  static readonly HORSE_TYPE_SKILL_FACTOR = 7
  static readonly HORSE_TYPE_CRITICAL_WEIGHT = 8
  static readonly HORSE_TYPE_SPEED = 9
  static readonly HORSE_TYPE_DEFENSE_RATIO = 10
  static readonly HORSE_TYPE_MAXHP_PERCENT = 11
  static readonly HORSE_TYPE_ATTACK_PERCENT = 12
  static readonly HORSE_TYPE_ARMOR_PERCENT = 13
}
