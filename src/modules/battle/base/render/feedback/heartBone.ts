/** The heart that a rival loses, and the own side's joy. */
export const HeartBone = { flies: 10150, breaks: 10151, joy: 10152 } as const
