/** The kinds of things in the roll game's rows. */
export const TypeGameRollConst = {
  effect: {
    normal: 1000,
    /** Passes through every monster. */
    monkeyKing: 1001,
    /** After so many kills, another skill takes its place. */
    killNumChangeTower: 1002,
    /** Adds a percentage of the hit points that the monster has left. */
    remainHpAddPercentHurt: 1003,
    /** Each critical hit adds a percentage to all later hits, up to a most. */
    cirtToHurt: 1004,
    /** Adds a percentage for each monster that the bullet has passed. */
    centesisAddHurt: 1005,
  },
  hero: { apollo: 140011, demonHunter: 140015, monkey: 140026, godOfWar: 140030, artillery: 140043 },
  monster: { normal: 0, boss: 1, special: 2 },
  runway: { middle: 0, left: 1, right: 2 },
  attribute: { damage: 1, speed: 2, cirt: 3, cirtDamage: 4, bulletLine: 5, heroLevel: 9 },
  buff: { changeAttr: 1001, levelUp: 1002 },
} as const
