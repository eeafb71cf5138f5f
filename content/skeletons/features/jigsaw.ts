import { layers } from '../../events/jigsaw'
import type { Skeletons } from '../all'
import { shower } from '../effects'

const SHORT = { ms: 340, size: 46 }

/** What the picture shows bursts out of each piece that is uncovered. */
export default Object.fromEntries(
  layers.map(({ reveal, figure }) => [reveal.name, shower(figure, 7, 88, SHORT)]),
) satisfies Skeletons
