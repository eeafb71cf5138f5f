import {
  buttonDrawings,
  buttonPicture,
} from '../../src/modules/herocultivatemain/itemheroequip/buttonDrawings'
import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import { picture } from '../art/svg'
import { allPieces, type Piece, relics } from '../equipment'
import { itemIcon } from '../items'

const SIZE = 128

function drawn({ id, drawing, effect, badge = effect ? 'sparkles' : '' }: Piece) {
  if (!badge) return icon(drawing, SIZE)
  return picture(`equipment-${id}`, SIZE, SIZE, place(drawing, 0, 0, 120) + place(badge, 78, 62, 50))
}

export default Object.fromEntries([
  ...Object.entries(buttonDrawings).map(([name, drawing]) => [buttonPicture(name), () => icon(drawing, 96)]),
  ...allPieces.map(piece => [itemIcon(piece.id), () => drawn(piece)]),
  ...relics.flatMap(({ items }) => items.map(({ id, drawing }) => [itemIcon(id), () => icon(drawing, SIZE)])),
]) satisfies Pictures
