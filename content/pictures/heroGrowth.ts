import type { Pictures } from '../../tools/pictures'
import { icon, place } from '../art/icons'
import { picture } from '../art/svg'
import {
  attributeIcon,
  awakenedIcon,
  elements,
  SHOWN_ATTRIBUTES,
  superSkillIcon,
  superSkills,
} from '../heroGrowth'
import { heads } from '../skeletons/heads'
import { heroes } from '../skeletons/heroes'

const SIGNS = ['crossed-swords', 'stopwatch', 'flexed-biceps', 'bullseye', 'collision']

const awakened = (head: string) =>
  picture(
    `awakened-${head}`,
    128,
    128,
    place('glowing-star', 0, 0, 128) + place(head, 10, 16, 108) + place('sparkles', 82, 0, 46),
  )

export default Object.fromEntries([
  ...SHOWN_ATTRIBUTES.map((type, at) => [attributeIcon(type), () => icon(SIGNS[at], 48)]),
  ...elements.map(({ id, drawing }) => [attributeIcon(id), () => icon(drawing, 48)]),
  ...superSkills.map(({ name, drawing }) => [superSkillIcon(name), () => icon(drawing, 96)]),
  ...Object.values(heroes).map(({ id, head }) => [awakenedIcon(id), () => awakened(heads[head].icon)]),
]) satisfies Pictures
