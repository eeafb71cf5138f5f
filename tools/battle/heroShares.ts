/** A battle as two decks and who won it. */
export interface Duel {
  readonly decks: readonly (readonly number[])[]
  readonly isFirstWinner: boolean
}

export interface Share {
  /** Of victories, in percent, with this hero in the place of an average one. */
  readonly percent: number
  /** How far chance may have moved that: in two of three cases it is no more. */
  readonly error: number
}

/** As if so many further battles of each hero had come out even: keeps few battles from telling of wonders. */
const DOUBT = 4
const ROUNDS = 8

/**
 * Each hero's share of the victories. A logistic regression tells it apart from the luck of those beside it, and so
 * needs a third fewer battles than counting.
 */
export function heroShares(heroes: readonly number[], duels: readonly Duel[]): Map<number, Share> {
  const at = new Map(heroes.map((id, i) => [id, i]))
  const rows = duels.map(({ decks, isFirstWinner }) => ({
    signs: decks.flatMap((deck, side) => deck.map(id => [at.get(id)!, side ? -1 : 1] as const)),
    won: Number(isFirstWinner),
  }))
  const strengths = heroes.map(() => 0)
  let inverse: number[][] = []
  for (let round = 0; round < ROUNDS; round++) {
    const slope = strengths.map(strength => (-DOUBT / 4) * strength)
    const curve = heroes.map((_, i) => heroes.map((_, j) => (i === j ? DOUBT / 4 : 0)))
    for (const { signs, won } of rows) {
      const chance = logistic(signs.reduce((sum, [i, sign]) => sum + sign * strengths[i], 0))
      for (const [i, sign] of signs) {
        slope[i] += sign * (won - chance)
        for (const [j, other] of signs) curve[i][j] += sign * other * chance * (1 - chance)
      }
    }
    inverse = inverseOf(curve)
    for (const [i, row] of inverse.entries())
      strengths[i] += row.reduce((sum, each, j) => sum + each * slope[j], 0)
  }
  return new Map(
    heroes.map((id, i) => {
      const share = logistic(strengths[i])
      return [id, { percent: 100 * share, error: 100 * share * (1 - share) * Math.sqrt(inverse[i][i]) }]
    }),
  )
}

const logistic = (x: number): number => 1 / (1 + Math.exp(-x))

/** Of a matrix whose diagonal is never 0 on the way, as this one's. */
function inverseOf(matrix: readonly (readonly number[])[]): number[][] {
  const size = matrix.length
  const rows = matrix.map((row, i) => [...row, ...row.map((_, j) => Number(i === j))])
  for (let i = 0; i < size; i++) {
    const pivot = rows[i][i]
    for (let k = 0; k < 2 * size; k++) rows[i][k] /= pivot
    for (const [j, row] of rows.entries()) {
      const factor = row[i]
      if (j !== i && factor) for (let k = i; k < 2 * size; k++) row[k] -= factor * rows[i][k]
    }
  }
  return rows.map(row => row.slice(size))
}
