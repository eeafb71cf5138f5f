import { heroCards, heroId, heroIds } from './heroes'
import { diamonds, gold } from './prizes'

// What client tables and server share of the tutorial.

export const GUIDE_PLAN = 1

/** A newcomer owns the heroes of the first line-up, and this much. */
export const FIRST_GOODS = [gold(50), diamonds(20)]

/** The decks of the levels' battles, and how much of their attack the heroes have. */
export const robotGroups: Readonly<Record<number, { heroes: readonly number[]; strength: number }>> = {
  828001: { heroes: heroIds('wizard', 'ninja', 'elf', 'penguin', 'rabbit'), strength: 1 },
  828011: { heroes: heroIds('elf', 'tiger', 'fox', 'frog', 'princess'), strength: 0.2 },
  828012: { heroes: heroIds('tiger', 'fox', 'frog', 'elf', 'panda'), strength: 0.2 },
  828013: { heroes: heroIds('vampire', 'tiger', 'fox', 'frog', 'penguin'), strength: 0.3 },
}

/** `id` and the two numbers behind it are keys of the client's numbers. Its prize is paid once. */
export const guideLevels = [
  { id: 50, rival: 828011, hero: heroId('panda'), drawing: 'panda', prize: [] },
  {
    id: 60,
    rival: 828012,
    hero: 0,
    drawing: 'crossed-swords',
    prize: [gold(300), heroCards('wizard', 4)],
  },
  { id: 28000, rival: 828013, hero: heroId('king'), drawing: 'trollChief', prize: [diamonds(80)] },
] as const

export const OWN_GROUP = 828001

export const guidePicture = (name: string | number): string => `ui/guide/${name}.png`
