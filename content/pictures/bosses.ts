import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { wordPictures } from '../art/titles'
import { bossIcon, bossName, sorts } from '../monsters'
import { bosses } from '../skeletons/bosses'
import { heads } from '../skeletons/heads'
import { monsters } from '../skeletons/monsters'
import { type WordKey, words } from '../words'

/** Elites are announced with their wave. */
const elites = Object.entries(monsters).filter(
  ([name]) => sorts[name as keyof typeof monsters].type === MonsterType.elite,
)

export default Object.fromEntries([
  ...elites.map(([, { id, body }]) => [bossIcon(id), () => icon(body.icon, 160)]),
  ...Object.values(bosses).flatMap(({ id, head }) => [
    [bossIcon(id), () => icon(heads[head].icon, 160)],
    ...wordPictures(bossName(id), words[`boss_name_${id}` as WordKey]),
  ]),
]) satisfies Pictures
