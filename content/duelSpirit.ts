import type { HeroLook } from './skeletons/heroes'

/** What the partners of a duel match fight against. Its id is that of its figure and of its level rows. */
export const duelSpirit = {
  id: 55001,
  head: 'ogre',
  weapon: 'axe',
  gesture: ['chop', 'loom'],
  manner: 'heavy',
  colour: '#4b2a86',
  skin: '#e8483a',
  boots: '#24123f',
  cape: '#1c0f33',
  halo: '#b06bff',
} satisfies HeroLook
