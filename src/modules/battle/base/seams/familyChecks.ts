import type { VOTower } from '../vos/VOTower'

const atMerge = (_dragged: VOTower, _target: VOTower): void => {}

/**
 * Moments of the board that no effect type stands for. Each is called at its place among the effects, so a hero family
 * that gets such a rule only puts it here. Those that answer a merge's questions are `mergeQuestions`.
 */
export const familyChecks = {
  /** A tower was built. */
  checkAddDamageByStateSp: (_tower: VOTower): void => {},
  /** A tower was built, or one that lives on morale has left: then there is only the camp. */
  checkAddPlayerMoraleVlaue: (_camp: number, _tower?: VOTower): void => {},
  // A merge, on the client that acts for the camp.
  checkOblationTower: atMerge,
  checkPoliceTower: atMerge,
  checkGhostAddGold: atMerge,
  // A merge, on both clients.
  checkPositionBuffWheel: atMerge,
  checkMixFriendlyAddBuff: atMerge,
  checkMixTowerRandomAddBuff: atMerge,
  checkArtilleryMixAddExp: atMerge,
  checkTowerMixAddRoller: atMerge,
}
