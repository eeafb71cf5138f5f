/** The skeletons that play on pieces. */
export const TowerEffect = {
  bornEffectID: 10001,
  mixEffectID_down: 10002,
  levelUpID: 10003,
  merged: 10004,
  triumph: 10006,
  crowned: 10007,
  glory: 10008,
  lockStart: 500505,
  lockLoop: 500506,
  lockEnd: 500507,
} as const
