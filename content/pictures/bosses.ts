import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { wordPictures } from '../art/titles'
import { bossIcon, bossName } from '../monsters'
import { bosses } from '../skeletons/bosses'
import { heads } from '../skeletons/heads'
import { type WordKey, words } from '../words'

export default Object.fromEntries(
  Object.values(bosses).flatMap(({ id, head }) => [
    [bossIcon(id), () => icon(heads[head].icon, 160)],
    ...wordPictures(bossName(id), words[`boss_name_${id}` as WordKey]),
  ]),
) satisfies Pictures
