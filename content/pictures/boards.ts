import type { Pictures } from '../../tools/building/pictures'
import { type Island, islandIn, type Look, looks } from '../art/battlefield'
import { inside, picture } from '../art/svg'
import { boardPreview, boards } from '../boards'
import { island, withThings } from '../maps/meadow'

const WIDTH = 260
const SCALE = WIDTH / island.width

/** The whole board, as it lies under a battle, and large on it what is most its own. */
const preview = (name: string, look: Look, plan: Island, tall: string) => [
  boardPreview(name),
  () => {
    const things = [...plan.things, [tall, 6, 176, 150] as const]
    const board = islandIn(look, `preview-${name}`, { ...plan, things })
    return picture(
      `board-preview-${name}`,
      WIDTH,
      Math.round(island.height * SCALE),
      inside(board, 0, 0, SCALE),
    )
  },
]

export default Object.fromEntries([
  preview('meadow', looks.near, island, 'deciduous-tree'),
  ...boards.map(({ name, look, things }) => preview(name, look, withThings(things), things[0])),
]) satisfies Pictures
