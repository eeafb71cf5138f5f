import type { HeroName } from './heroes'
import { heads } from './skeletons/heads'
import { type HeroLook, heroes } from './skeletons/heroes'
import type { WeaponName } from './skeletons/weapons'

// Skins of heroes, each in a line. Items, rows, figures and pictures follow. Their word is `item_name_<id>`.

interface Line {
  hero: HeroName
  quality: number
  ornament: string
  colour: string
  cape: string
  /** Where they aren't the hero's own. */
  skin?: string
  weapon?: WeaponName
}

const lines: readonly Line[] = [
  { hero: 'wizard', quality: 3, ornament: 'snowflake', colour: '#e9f6ff', cape: '#39b8f0', weapon: 'staff' },
  { hero: 'wizard', quality: 4, ornament: 'glowing-star', colour: '#3b2a78', cape: '#ffc93e' },
  { hero: 'ninja', quality: 3, ornament: 'cherry-blossom', colour: '#ff8fb8', cape: '#ffffff' },
  { hero: 'elf', quality: 2, ornament: 'maple-leaf', colour: '#f5b81f', cape: '#d8582a' },
  { hero: 'vampire', quality: 3, ornament: 'rose', colour: '#e0407a', cape: '#ff7aa8' },
  { hero: 'genie', quality: 4, ornament: 'crescent-moon', colour: '#dfe6ff', cape: '#27307a' },
  { hero: 'tiger', quality: 2, ornament: 'red-envelope', colour: '#e2304c', cape: '#ffc93e' },
  { hero: 'panda', quality: 3, ornament: 'tanabata-tree', colour: '#3fae5a', cape: '#f5e6b8' },
  { hero: 'dragon', quality: 4, ornament: 'fire', colour: '#ffb03a', cape: '#7a1f3a', skin: '#e0442a' },
  { hero: 'penguin', quality: 2, ornament: 'christmas-tree', colour: '#d8344a', cape: '#2f8a45' },
]

/** A skin's id is also that of its group, its figure and its exchange. `trial` is the same skin for a week. */
export const skins = lines.map(({ hero, colour, cape, skin, weapon, ...line }, at) => {
  const own: HeroLook = heroes[hero]
  const id = 618101 + at
  return {
    ...line,
    id,
    trial: id + 100,
    heroID: own.id,
    // A bare head wears what gives the skin its name: others wear the colour of the dress.
    look: {
      ...own,
      id,
      colour,
      cape,
      skin: skin ?? own.skin,
      weapon: weapon ?? own.weapon,
      hat: 'bare' in heads[own.head] ? line.ornament : own.hat,
    },
  }
})

/** What a skin stands before on the hero's page; without an id, the hero's own look. */
export const skinStage = (id: number | 'own'): string => `ui/icon/skinStage/${id}.png`

/** By the names of their skeletons. */
export const skinLooks = Object.fromEntries(skins.map(({ id, look }) => [`skin${id}`, look]))
