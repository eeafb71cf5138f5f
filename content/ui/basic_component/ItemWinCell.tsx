import { component } from '#views'
import { emptyRound, resultMark } from '../../art/marks'

/** One cell of a win strip. */
export const ItemWinCell = component(
  {
    width: 28,
    height: 28,
    passThrough: true,
    controllers: { state: ['empty', 'won'] },
    sample: [{}, { pages: { state: 'won' } }],
  },
  <image fill src={emptyRound()} on={{ state: { won: { src: resultMark('won') } } }} />,
)
