/** The skeleton animations that screens play by name. */
export const BoneId = {
  revealLegend: 15001003,
  revealCommon: 15001005,
  revealEpic: 15001006,
  starLit: 15003601,
  starOut: 15003602,
  ringPrize: 15003606,
  countdownEnds: 15003613,
  bridgeTwice: 15010003,
  bridgeFourTimes: 15010004,
  bridgeTenTimes: 15010005,
  partnersWon: 16001003,
  rewardShine: 16001005,
  arenaLights: 16001008,
  chestLanding: 150010013,
} as const
