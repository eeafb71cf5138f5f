/** By client type: the server's key of a fund, the show type of its tasks, and what of the role they ask about. */
export const TASK_FUNDS = {
  10010: { key: 1, showType: 11, measure: 'maxScore' },
  10030: { key: 2, showType: 26, measure: 'maxScore' },
  10032: { key: 3, showType: 33, measure: 'level' },
} as const

export const taskFundOf = (clientType: number) => TASK_FUNDS[clientType as keyof typeof TASK_FUNDS]
