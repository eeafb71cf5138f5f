/** What must hold for a piece to be offered: the `type` of a condition's row. `p1` names the piece. */
export const PoolCondition = { has: 1001, lacks: 1002, hasRoom: 1003 } as const
