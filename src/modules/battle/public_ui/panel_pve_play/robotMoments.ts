/** When a robot shows an emote: a while into the battle, with one life left, and when it is spoken to. */
export const RobotMoment = { begun: 1, lastLife: 2, spokenTo: 3 } as const
