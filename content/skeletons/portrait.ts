import type { Picture } from '#views'
import { fitted } from '../art/fitted'
import { icon, place } from '../art/icons'
import { moved } from '../art/strokes'
import { apart, inside, picture } from '../art/svg'
import type { HeroName } from '../heroes'
import { bosses } from './bosses'
import { hero } from './hero'
import { type HeroLook, heroes } from './heroes'
import { monsters } from './monsters'
import { peopleFaces } from './peopleFaces'
import { atRest, standingMonster } from './standing'

/** By its head one knows a hero at a glance: here it is so much larger than on the board. */
const HEAD = 1.25
const SIDE = 128
/** Small heroes stay smaller than others. */
const LARGEST = 1.25

/**
 * A hero for cards, shelves and prizes: the whole figure, dressed and armed as in battle. It stands on its feet, so that it
 * needs no frame. `behind` is drawn in a square of 128.
 */
export function portrait(look: HeroLook, { size = 128, behind = '' } = {}): Picture {
  const { parts } = hero(look)
  const { head, crown } = parts
  Object.assign(head, { svg: grown(head.svg) })
  Object.assign(crown, { svg: grown(crown.svg), y: crown.y! * HEAD })
  const figure = fitted(atRest(parts, 'figure'), SIDE, LARGEST)
  const drawing = `${apart(behind, 'behind')}<g transform="translate(${SIDE / 2} ${SIDE})">${figure}</g>`
  return picture(
    `portrait-${look.id}-${size}${behind && '-more'}`,
    size,
    size,
    `<g transform="scale(${size / SIDE})">${drawing}</g>`,
  )
}

/** A monster with all that it carries, on its feet in a square. */
const monsterPortrait = (name: keyof typeof monsters, size: number): Picture =>
  picture(
    `monster-${name}-${size}`,
    size,
    size,
    `<g transform="translate(${size / 2} ${size})">${fitted(standingMonster(name), size, size / 66)}</g>`,
  )

const people: Readonly<Record<string, HeroLook>> = { ...heroes, ...bosses }

/** The hero, boss or monster of that name as players meet it in battles, or else the drawing. */
export function asMet(name: string, size: number): Picture {
  if (name in people) return portrait(people[name], { size })
  return name in monsters ? monsterPortrait(name as keyof typeof monsters, size) : icon(name, size)
}

/** People of whom `icon` has only a part, and the heroes who look like them. */
const halves: Readonly<Record<string, HeroName>> = {
  'man-mage': 'wizard',
  'person-mage': 'wizard',
  'woman-elf': 'elf',
  'woman-elf-light': 'elf',
  'man-superhero': 'ninja',
  'person-superhero': 'king',
  'person-with-crown': 'king',
  'thinking-face': 'riddler',
  ninja: 'ninja',
}

/** Two heads, one before the other. */
function friends(size: number): Picture {
  const heads =
    moved(peopleFaces.elf(heroes.elf), -12, -30) + moved(peopleFaces.princess(heroes.princess), 18, 0)
  const drawing = fitted(heads, size, size / 50)
  return picture(
    `friends-${size}`,
    size,
    size,
    `<g transform="translate(${size / 2} ${size})">${drawing}</g>`,
  )
}

/** Three heroes who have much to tell each other. */
function company(size: number): Picture {
  const talking = [
    heroAt('wizard', -24, 70, 210),
    heroAt('elf', 206, 84, 192),
    place('speech-balloon', 148, 0, 116),
    heroAt('ninja', 90, 186, 214),
  ].join('')
  return picture(`company-${size}`, size, size, `<g transform="scale(${size / 400})">${talking}</g>`)
}

/** Drawings of several heroes. */
const groups: Readonly<Record<string, (size: number) => Picture>> = { friends, company }

/** The drawing of that name, where no frame cuts it: people stand there whole. */
export function whole(name: string, size: number): Picture {
  if (name in halves) return portrait(heroes[halves[name]], { size })
  return name in groups ? groups[name](size) : icon(name, size)
}

/** A hero inside a larger picture, in place of a drawing that `place` would put there. */
export const heroAt = (name: HeroName, x: number, y: number, size: number): string =>
  inside(portrait(heroes[name]), x, y, size / 128)

const grown = (svg?: string): string | undefined => svg && `<g transform="scale(${HEAD})">${svg}</g>`
