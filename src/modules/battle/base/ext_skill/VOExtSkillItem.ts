/** A skill that units get for one battle. -1 fits every unit. */
export interface VOExtSkillItem {
  readonly skillId: number
  /** A hero's id, or a monster's type. */
  readonly targetID: number
  readonly homeaway: number
  /** The three levels count for towers only. */
  readonly mixLevel: number
  readonly levelUpLevel: number
  readonly trainLevel: number
  readonly sourceSceneBuffId: number
}
