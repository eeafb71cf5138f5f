import { component } from '#views'
import { placeOf, RING_CELLS, SIDE } from '../../../src/modules/activity_treasurehunt/rings'
import { theme } from '../../theme'
import { CELL, ItemTreasureHuntCell, ringPages } from './ItemTreasureHuntCell'
import { ItemTreasureHuntPlayer } from './ItemTreasureHuntPlayer'

const PITCH = CELL + 3
const EDGE = 10
const size = SIDE * PITCH - 3 + 2 * EDGE

const cells = RING_CELLS.flatMap((count, ring) =>
  Array.from({ length: count }, (_, cell) => ({ ring, place: placeOf(ring, cell) })),
)

/** The three rings on their sand, and the walker. */
export const ItemTreasureHuntCellList = component(
  { width: size, height: size },
  <>
    <graph fill color="#f1d49a" radius={28} line={[4, theme.colours.night]} />
    {cells.map(({ ring, place: [column, row] }, at) => (
      <ItemTreasureHuntCell
        key={String(at)}
        name={`item${at}`}
        left={EDGE + column * PITCH}
        top={EDGE + row * PITCH}
        pages={{ layer: ringPages[ring] }}
      />
    ))}
    <ItemTreasureHuntPlayer name="itemPlayer" left={EDGE} top={EDGE} />
  </>,
)
