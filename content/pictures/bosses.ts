import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import type { Pictures } from '../../tools/building/pictures'
import { wordPictures } from '../art/titles'
import { bossIcon, bossName, sorts } from '../monsters'
import { bosses } from '../skeletons/bosses'
import { monsters } from '../skeletons/monsters'
import { asMet, portrait } from '../skeletons/portrait'
import { type WordKey, words } from '../words'

/** Elites are announced with their wave. */
const elites = Object.entries(monsters).filter(
  ([name]) => sorts[name as keyof typeof monsters].type === MonsterType.elite,
)

export default Object.fromEntries([
  ...elites.map(([name, { id }]) => [bossIcon(id), () => asMet(name, 160)]),
  ...Object.values(bosses).flatMap(boss => [
    [bossIcon(boss.id), () => portrait(boss, { size: 160 })],
    ...wordPictures(bossName(boss.id), words[`boss_name_${boss.id}` as WordKey]),
  ]),
]) satisfies Pictures
