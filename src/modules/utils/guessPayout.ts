type Factor = `match_guessing_${'win' | 'lose'}_per_${'x' | 'y'}`

/** How many times a player's fans go into all fans of their group, in percent. Without fans, a guess pays its least. */
export const guessPercent = (allFans: number, fans: number): number =>
  fans ? Math.trunc((allFans / fans) * 100) : 0

/** What a guess pays: at least the stake when it was right, else at least half of it. The server pays by this too. */
export function guessPayout(
  won: boolean,
  percent: number,
  stake: number,
  factor: (name: Factor) => number,
): number {
  const side = won ? 'win' : 'lose'
  const least = won ? stake : Math.ceil(stake / 2)
  if (!percent) return least
  const [x, y] = [factor(`match_guessing_${side}_per_x`), factor(`match_guessing_${side}_per_y`)]
  const byFans = won ? (stake * y * percent) / 100 : (stake * y * 100) / percent
  return Math.max(least, Math.trunc((stake * x + byFans) / 100))
}
