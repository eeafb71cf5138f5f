import { layers } from '../../events/jigsaw'
import type { Skeletons } from '../all'
import { shower } from '../effects'

const SHORT_MS = 420

/** What the picture shows bursts out of each piece that is uncovered. */
export default Object.fromEntries(
  layers.map(({ reveal, drawings: [figure] }) => [reveal.name, shower(figure, 8, 130, SHORT_MS)]),
) satisfies Skeletons
