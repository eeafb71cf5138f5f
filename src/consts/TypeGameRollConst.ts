/** The roll game. */
export class TypeGameRollConst {
  // --- skill effect types ---
  static readonly TYPE_SKILLEFFECT_TYPE_NORMAL = 1000
  static readonly TYPE_SKILLEFFECT_TYPE_MONKEYKING = 1001
  static readonly TYPE_SKILLEFFECT_TYPE_KILLNUM_CHANGE_TOWER = 1002
  static readonly TYPE_SKILLEFFECT_TYPE_REMAIN_HP_ADD_PERCENT_HURT = 1003
  static readonly TYPE_SKILLEFFECT_TYPE_CIRT_TO_HURT = 1004
  static readonly TYPE_SKILLEFFECT_TYPE_CENTESIS_ADD_HURT = 1005

  // --- hero ids with special rules ---
  static readonly TYPE_HERO_APOLLO_ID = 140011
  static readonly TYPE_HERO_DEMON_HUNTER_ID = 140015
  static readonly TYPE_HERO_MONKEY_ID = 140026
  static readonly TYPE_HERO_GOD_OF_WAR_ID = 140030
  static readonly TYPE_HERO_ARTILLERY_ID = 140043

  // --- monster types ---
  static readonly TYPE_MONSTER_NORMAL = 0
  static readonly TYPE_MONSTER_BOSS = 1
  static readonly TYPE_MONSTER_SPECIAL = 2
  /**
   * Lanes: a monster on the middle lane enters at a random x across the runway, on the left lane at its
   * left edge, on the right lane at its right edge; a special monster set on the middle lane takes the
   * left or the right lane at random.
   */
  static readonly TYPE_RUNWAY_MIDDLE = 0
  static readonly TYPE_RUNWAY_LEFT = 1
  static readonly TYPE_RUNWAY_RIGHT = 2

  // --- attribute types ---
  static readonly TYPE_ATTR_ATTACK_DAMAGE = 1
  /** Subtracted from the attack interval. */
  static readonly TYPE_ATTR_ATTACK_SPEED = 2
  static readonly TYPE_ATTR_CIRT = 3
  static readonly TYPE_ATTR_CIRT_DAMAGE = 4
  /** One more than this gives the number of bullet lines. */
  static readonly TYPE_ATTR_BULLET_LINE = 5
  /** Explosion range of a bullet. */
  static readonly TYPE_ATTR_BOOM_RANGE = 6
  /** The bullet's pass value. */
  static readonly TYPE_ATTR_BULLET_PASS = 7
  static readonly TYPE_ATTR_MONSTER_SPEED = 8
  static readonly TYPE_ATTR_HERO_LEVEL = 9

  // --- buff types ---
  /** Changes attack speed and bullet lines. */
  static readonly TYPE_BUFF_CHANGE_ATTR = 1001
  /** Raises the hero level. */
  static readonly TYPE_BUFF_LEVEL_UP = 1002
}
