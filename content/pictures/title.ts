import type { Pictures } from '../../tools/building/pictures'
import { titleHeroes } from '../load/opening'

export default Object.fromEntries(
  titleHeroes.map(({ draw }, at) => [`__dynamics/title_hero_${at}.png`, draw]),
) satisfies Pictures
