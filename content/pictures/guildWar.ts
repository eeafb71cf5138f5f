import type { Pictures } from '../../tools/pictures'
import { icon, place } from '../art/icons'
import { picture } from '../art/svg'
import { guildPicture } from '../guild'
import { ruleSigns, warBosses, warBossPicture } from '../guildWar'
import { heads } from '../skeletons/heads'

const SIZE = 220

/** A pale head under a sign. */
const resting = (head: string, sign: string) =>
  picture(
    `war-boss-${head}-${sign}`,
    SIZE,
    SIZE,
    `<g opacity="0.5">${place(head, 0, 0, SIZE)}</g>${place(sign, 110, 0, 110)}`,
  )

export default Object.fromEntries([
  ...warBosses.flatMap(({ id, head }) => [
    [warBossPicture(id, 'life'), () => icon(heads[head].icon, SIZE)] as const,
    [warBossPicture(id, 'death'), () => resting(heads[head].icon, 'headstone')] as const,
    [warBossPicture(id, 'sleep'), () => resting(heads[head].icon, 'zzz')] as const,
  ]),
  ...Object.values(ruleSigns)
    .flat()
    .map(sign => [guildPicture('rule', sign), () => icon(sign, 96)] as const),
]) satisfies Pictures
