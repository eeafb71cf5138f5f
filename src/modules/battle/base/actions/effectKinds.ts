// How a message names an effect that the other client is to show as well.

export const EffectKind = { bone: 1, ui: 2 } as const
export const EffectPlace = { square: 1, path: 2 } as const

/** The one kind of interface effect: a gain of energy rises above a tower. */
export const FLOATING_ENERGY = 1
