// What client and server agree on about the lives of a run.

export const LIVES = 3

/** The `type` of a request for new lives. After an advert the paid one costs nothing. */
export const Revival = { paid: 1, free: 3 } as const

/** The first time, the second, and all later ones. */
export const revivalCost = <Cost>(costs: readonly Cost[], paidBefore: number): Cost =>
  costs[Math.min(paidBefore, costs.length - 1)]

/** After so many wins or defeats there is no further battle. */
export const isRunOver = (
  { winNum, failNum }: { readonly winNum: number; readonly failNum: number },
  mostWins: number,
): boolean => winNum >= mostWins || !livesLeft(failNum)

export const livesLeft = (failNum: number, lives = LIVES): number => Math.max(0, lives - Math.max(0, failNum))
