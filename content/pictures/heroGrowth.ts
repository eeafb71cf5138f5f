import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import {
  attributeIcon,
  awakenedIcon,
  elements,
  SHOWN_ATTRIBUTES,
  superSkillIcon,
  superSkills,
} from '../heroGrowth'
import { heroes } from '../skeletons/heroes'
import { glow } from '../skeletons/limbs'
import { portrait } from '../skeletons/portrait'

const SIGNS = ['crossed-swords', 'stopwatch', 'flexed-biceps', 'bullseye', 'collision']

/** A hero's strength, all about it. */
const light = (): string =>
  `<g transform="translate(64 60)">${glow('#ffc93e')}</g>${place('sparkles', 0, 0, 44)}`

export default Object.fromEntries([
  ...SHOWN_ATTRIBUTES.map((type, at) => [attributeIcon(type), () => icon(SIGNS[at], 48)]),
  ...elements.map(({ id, drawing }) => [attributeIcon(id), () => icon(drawing, 48)]),
  ...superSkills.map(({ name, drawing }) => [superSkillIcon(name), () => icon(drawing, 96)]),
  ...Object.values(heroes).map(look => [awakenedIcon(look.id), () => portrait(look, { behind: light() })]),
]) satisfies Pictures
