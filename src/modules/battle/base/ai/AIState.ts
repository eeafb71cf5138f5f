export const AIState = { idle: 1, build: 2, mix: 3, levelUp: 4 } as const
export type AIState = (typeof AIState)[keyof typeof AIState]
