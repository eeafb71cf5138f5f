import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { MONKEY_KING_SHOT, rollGifts, rollHeroes, rollPicture } from '../miniGames'

const drawings = [
  MONKEY_KING_SHOT,
  ...rollHeroes.map(hero => hero.shot),
  ...Object.values(rollGifts).map(gift => gift.drawing),
]

export default Object.fromEntries(
  drawings.map(name => [rollPicture(name), () => icon(name, 64)]),
) satisfies Pictures
