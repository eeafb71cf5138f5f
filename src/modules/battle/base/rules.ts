// What a battle goes by where no table says it. Both clients of a battle must have the same numbers.

/** A battle always advances by steps of this length, however the frames fall. */
export const TICK_MS = 33

/**
 * How long things take, in battle milliseconds. The battle never waits for an animation: what shows it fits its
 * animations to these times.
 */
export const DURATION = {
  towerBuilding: 400,
  towerAttack: 500,
  towerSkill: 700,
  bulletImpact: 300,
  monsterBorn: 300,
  monsterDie: 400,
} as const
