import { type Board, runsIn } from '@/modules/miniGame/eliminate/Board'

/** What a simple player of the eliminate game does, who looks no further than the next move. */
export function bestSwap({ pieces }: Board): [number, number] {
  const swaps = pieces.flatMap((_, one) => pieces.map((_, other): [number, number] => [one, other]))
  const gains = swaps.map(
    ([one, other]) => runsIn(pieces.with(one, pieces[other]).with(other, pieces[one])).flat().length,
  )
  return swaps[gains.indexOf(Math.max(...gains))]
}

export function settle(board: Board, swap: readonly [number, number]): void {
  board.swap(...swap)
  for (let runs = runsIn(board.pieces); runs.length; runs = runsIn(board.pieces)) board.eliminate(runs)
}
