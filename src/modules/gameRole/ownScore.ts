/** Where the player's trophies stand over the bar between two steps: from its left end to its right one. */
export const OWN_SCORE = { from: 86, to: 138 }
