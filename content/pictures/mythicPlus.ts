import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import { landscapeCard } from '../art/landscapes'
import { darker, gradient, lighter, picture } from '../art/svg'
import {
  KEY_TIERS,
  type Key,
  KILL_DRAWINGS,
  keyGround,
  keyIcon,
  keys,
  MYTHIC_RULE_DRAWINGS,
  mythicIcon,
  playerEffects,
  sceneSkills,
  weekBuffs,
} from '../mythicPlus'
import { theme } from '../theme'

const SIZE = 200

/** The key on a medal in the colour of its place; the rim tells its tier. */
const keyPicture = ({ id, colour, drawings }: Key, rim: string) =>
  picture(
    `mythic-key-${id}-${rim}`,
    SIZE,
    SIZE,
    `<defs>${gradient('disc', lighter(colour, 0.35), darker(colour, 0.3))}</defs>` +
      `<circle cx="100" cy="100" r="97" fill="${theme.colours.nightDeep}"/>` +
      `<circle cx="100" cy="100" r="86" fill="url(#disc)" stroke="${rim}" stroke-width="13"/>` +
      place('old-key', 38, 36, 124) +
      place(drawings[1], 118, 118, 72),
  )

const drawings = [...playerEffects, ...Object.values(sceneSkills), ...weekBuffs].map(({ drawing }) => drawing)

export default Object.fromEntries([
  ...keys.flatMap(key => [
    [keyGround(key.id), () => landscapeCard(key, 608, 400)],
    ...KEY_TIERS.map((rim, tier) => [keyIcon(key.id, tier), () => keyPicture(key, rim)]),
  ]),
  ...[...drawings, ...KILL_DRAWINGS, ...MYTHIC_RULE_DRAWINGS].map(drawing => [
    mythicIcon(drawing),
    () => icon(drawing, 96),
  ]),
]) satisfies Pictures
