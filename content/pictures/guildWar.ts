import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import { inside, picture } from '../art/svg'
import { guildPicture } from '../guild'
import { ruleSigns, warBosses, warBossPicture } from '../guildWar'
import type { HeroLook } from '../skeletons/heroes'
import { portrait } from '../skeletons/portrait'

const SIZE = 220

/** A pale head under a sign. */
const resting = (look: HeroLook, sign: string) =>
  picture(
    `war-boss-${look.id}-${sign}`,
    SIZE,
    SIZE,
    `<g opacity="0.5">${inside(portrait(look, { size: SIZE }), 0, 0)}</g>${place(sign, 110, 0, 110)}`,
  )

export default Object.fromEntries([
  ...warBosses.flatMap(({ id, ...look }) => [
    [warBossPicture(id, 'life'), () => portrait({ id, ...look } as HeroLook, { size: SIZE })] as const,
    [warBossPicture(id, 'death'), () => resting({ id, ...look } as HeroLook, 'headstone')] as const,
    [warBossPicture(id, 'sleep'), () => resting({ id, ...look } as HeroLook, 'zzz')] as const,
  ]),
  ...Object.values(ruleSigns)
    .flat()
    .map(sign => [guildPicture('rule', sign), () => icon(sign, 96)] as const),
]) satisfies Pictures
