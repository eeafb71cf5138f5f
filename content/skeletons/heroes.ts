import type { Head } from './heads'
import type { WeaponName } from './weapons'

export interface HeroLook {
  /** Of the avatar; the ids of its animations follow from it. */
  id: number
  head: Head
  weapon: WeaponName
  /** Of the dress. */
  colour: string
  /** Of the hands. */
  skin: string
  boots: string
  cape?: string
  shield?: boolean
  tail?: string
  crown?: boolean
}

const HUMAN = '#ffc02e'

export const heroes = {
  wizard: { id: 101, head: 'wizard', weapon: 'staff', colour: '#2f8df5', skin: HUMAN, boots: '#3a4a8c' },
  ninja: { id: 102, head: 'ninja', weapon: 'katana', colour: '#4b3f68', skin: '#4b3f68', boots: '#33294a' },
  elf: {
    id: 103,
    head: 'elf',
    weapon: 'bow',
    colour: '#58b947',
    skin: HUMAN,
    cape: '#2f8a45',
    boots: '#8a5a35',
  },
  vampire: {
    id: 104,
    head: 'vampire',
    weapon: 'blood',
    colour: '#5a3f78',
    skin: HUMAN,
    cape: '#e2304c',
    boots: '#33294a',
  },
  genie: { id: 105, head: 'genie', weapon: 'wind', colour: '#e8394a', skin: '#3fa9f5', boots: '#ffb62e' },
  king: {
    id: 106,
    head: 'king',
    weapon: 'sword',
    colour: '#3b7fe8',
    skin: HUMAN,
    cape: '#d8344a',
    boots: '#6a4a2c',
  },
  princess: { id: 107, head: 'princess', weapon: 'heart', colour: '#a77af0', skin: HUMAN, boots: '#e884c4' },
  tiger: {
    id: 108,
    head: 'tiger',
    weapon: 'gloves',
    colour: '#ffffff',
    skin: '#f5822a',
    boots: '#e2304c',
    tail: '#f5822a',
  },
  fox: {
    id: 109,
    head: 'fox',
    weapon: 'boomerang',
    colour: '#3aa58a',
    skin: '#f5762a',
    boots: '#7a4a35',
    tail: '#f5762a',
  },
  panda: { id: 110, head: 'panda', weapon: 'hammer', colour: '#e05a3c', skin: '#55507c', boots: '#55507c' },
  lion: {
    id: 111,
    head: 'lion',
    weapon: 'axe',
    colour: '#c9a24a',
    skin: '#f0a040',
    boots: '#7a4a35',
    shield: true,
  },
  frog: { id: 112, head: 'frog', weapon: 'pistol', colour: '#f5c13a', skin: '#3ecf94', boots: '#e2504c' },
  rabbit: {
    id: 113,
    head: 'rabbit',
    weapon: 'wand',
    colour: '#3d3352',
    skin: '#e6e2ee',
    boots: '#3d3352',
    cape: '#7a4be0',
  },
  robot: { id: 114, head: 'robot', weapon: 'rocket', colour: '#cfc8dd', skin: '#8b84a0', boots: '#e2304c' },
  dragon: {
    id: 115,
    head: 'dragon',
    weapon: 'breath',
    colour: '#35b597',
    skin: '#35b597',
    boots: '#2a8a78',
    tail: '#35b597',
  },
  penguin: {
    id: 116,
    head: 'penguin',
    weapon: 'frost',
    colour: '#4f7fd8',
    skin: '#5b3fa0',
    boots: '#ff8a2a',
  },
} satisfies Record<string, HeroLook>
