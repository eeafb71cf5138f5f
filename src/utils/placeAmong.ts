/** From 1. Equal scores share a place: in each list, for the own place and for the prize. */
export const placeAmong = (scores: readonly number[], score: number): number =>
  1 + scores.filter(other => other > score).length
