/** The heart that a rival loses. */
export const HeartBone = { flies: 10150, breaks: 10151 } as const
