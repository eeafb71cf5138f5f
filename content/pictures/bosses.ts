import type { Picture } from '#views'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { wordPictures } from '../art/titles'
import { bossIcon, bossName, sorts } from '../monsters'
import { bosses } from '../skeletons/bosses'
import { monsters } from '../skeletons/monsters'
import { portrait } from '../skeletons/portrait'
import { type WordKey, words } from '../words'

/** Elites are announced with their wave. */
const elites = Object.entries(monsters).filter(
  ([name]) => sorts[name as keyof typeof monsters].type === MonsterType.elite,
)

/** The drawing of a troll ends at his chest, so he stands there whole. */
const faceOf = (boss: (typeof bosses)[keyof typeof bosses]): Picture => portrait(boss, { size: 160 })

export default Object.fromEntries([
  ...elites.map(([, { id, body }]) => [bossIcon(id), () => icon(body.icon, 160)]),
  ...Object.values(bosses).flatMap(boss => [
    [bossIcon(boss.id), () => faceOf(boss)],
    ...wordPictures(bossName(boss.id), words[`boss_name_${boss.id}` as WordKey]),
  ]),
]) satisfies Pictures
