import type { HeroLook } from './heroes'

/** Bosses have the figure of heroes, only larger. */
export const bosses = {
  boneKing: {
    id: 301,
    head: 'skull',
    weapon: 'sword',
    colour: '#6a4bb8',
    skin: '#efeaf6',
    boots: '#4a3a78',
    cape: '#8a2a6a',
    crown: true,
  },
  trollChief: {
    id: 302,
    head: 'troll',
    weapon: 'hammer',
    colour: '#b5652f',
    skin: '#a9b84a',
    boots: '#6a4a2c',
  },
  stoneGiant: {
    id: 303,
    head: 'stone',
    weapon: 'rocks',
    colour: '#9a9aa8',
    skin: '#9a9aa8',
    boots: '#6f7080',
  },
} satisfies Record<string, HeroLook>
