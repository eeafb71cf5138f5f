import { diamonds, gold } from './prizes'
import { item } from './rows'

// What client tables and server share of the tutorial.

export const GUIDE_PLAN = 1

export const GuideHero = { wizard: 101, ninja: 102, elf: 103, king: 106, panda: 110, dragon: 115 } as const

/** A newcomer owns the heroes of the first line-up, and this much. */
export const FIRST_GOODS = [gold(50), diamonds(20)]

/** The decks of the levels' battles, and how much of their attack the heroes have. */
export const robotGroups: Readonly<Record<number, { heroes: readonly number[]; strength: number }>> = {
  828001: { heroes: [101, 102, 103, 116, 113], strength: 1 },
  828011: { heroes: [103, 108, 109, 112, 107], strength: 0.2 },
  828012: { heroes: [108, 109, 112, 103, 110], strength: 0.2 },
  828013: { heroes: [104, 108, 109, 112, 116], strength: 0.3 },
}

/** `id` and the two numbers behind it are keys of the client's numbers. Its prize is paid once. */
export const guideLevels = [
  { id: 50, rival: 828011, hero: GuideHero.panda, drawing: 'panda', prize: [] },
  {
    id: 60,
    rival: 828012,
    hero: 0,
    drawing: 'crossed-swords',
    prize: [gold(300), item(GuideHero.wizard, 4)],
  },
  { id: 28000, rival: 828013, hero: GuideHero.king, drawing: 'troll', prize: [diamonds(80)] },
] as const

export const OWN_GROUP = 828001

export const guidePicture = (name: string | number): string => `ui/guide/${name}.png`
