import type { HeroName } from './heroes'

// What a hero's page tells of its strength among heroes of its level. Rare ones are not stronger, and most are an A.

export const Rate = { B: 2, A: 3, S: 4 } as const

interface Standouts {
  readonly strong: readonly HeroName[]
  readonly weak: readonly HeroName[]
}

/**
 * With one of these, two robots in co-op hold out about a wave longer, or a wave less. The last three showed it only
 * on boards where pieces were kept on their squares and beside the tallest.
 */
const together: Standouts = {
  strong: ['statue', 'panda', 'sprout', 'mech', 'hexer', 'sphinx', 'captain', 'lich', 'penguin', 'princess'],
  weak: ['egg', 'boxer', 'berserker'],
}

/**
 * Who wins some 55 % of `npm run battle -- --balance`, or only 45 %. Robots hardly place their pieces, so who helps those
 * beside him is not called weak.
 */
const versus: Standouts = {
  strong: ['koala', 'hunter', 'panda'],
  weak: ['fox', 'robot', 'wizard'],
}

function rateIn({ strong, weak }: Standouts, name: HeroName): number {
  if (strong.includes(name)) return Rate.S
  return weak.includes(name) ? Rate.B : Rate.A
}

export const ratesOf = (name: HeroName) => ({
  ratePVE: rateIn(together, name),
  ratePVP: rateIn(versus, name),
})

export const standsOut = (name: HeroName): boolean => Object.values(ratesOf(name)).includes(Rate.S)
