import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { heroIds } from '../content/heroes'
import { kept } from './kept'
import type { Role } from './roles'

interface LineUps {
  /** The array of ordinary battles. */
  chosen: number
  /** Those that were chosen before, the latest first. */
  before: number[]
  /** By array id, from 1: the ids of its heroes in the order of the slots; 0 in an empty one. */
  arrays: Record<number, number[]>
}

export const lineUps = kept(
  'lineUps',
  (): LineUps => ({
    chosen: 1,
    before: [],
    arrays: {
      1: heroIds('wizard', 'ninja', 'elf', 'penguin', 'rabbit'),
      2: heroIds('king', 'frog', 'tiger', 'elf', 'princess'),
      3: heroIds('vampire', 'wizard', 'penguin', 'panda', 'fox'),
      4: heroIds('ninja', 'tiger', 'panda', 'king', 'frog'),
      5: heroIds('rabbit', 'fox', 'vampire', 'princess', 'wizard'),
    },
  }),
)

/** The ids of an array's heroes. Arrays of leagues and modes begin empty. */
export function lineUpOf(role: Role, arrayId: number): number[] {
  const { arrays } = lineUps(role)
  arrays[arrayId] ??= Array.from({ length: TEAM_SIZE }, () => 0)
  return arrays[arrayId]
}

export function choose(role: Role, arrayId: number): void {
  const data = lineUps(role)
  data.before = [...new Set([data.chosen, ...data.before])]
  data.chosen = arrayId
}
