import { changelings } from './roster/changelings'
import { collectors } from './roster/collectors'
import { fighters } from './roster/fighters'
import { formations } from './roster/formations'
import { type HeroDeclaration, Kit } from './roster/kit'
import { Attribute, Job, type Text } from './roster/terms'
import { tricksters } from './roster/tricksters'
import { item } from './rows'

// The heroes as `roster/` declares them, with the rows and texts that follow from that.

export { Attribute, Job }
export const jobIcon = (job: number): string => `ui/icon/job/${job}.png`

/** Tables hold attributes in hundredths. */
export const attribute = (type: number, value: number) => ({ type, value: Math.round(value * 100) })

/** A piece's attack at each merge level, as a multiple of the hero's. */
export const MERGED = [1, 1.9, 3.7, 7.3, 14.5, 28.9, 57.7]

const roster = { ...fighters, ...formations, ...changelings, ...tricksters, ...collectors }

export type HeroName = keyof typeof roster

export const heroId = (name: HeroName): number => roster[name].id
export const heroIds = (...names: readonly HeroName[]): number[] => names.map(heroId)

/** As a prize: the first card of a hero is the hero. */
export const heroCards = (name: HeroName, count?: number) => item(heroId(name), count)

export const allHeroes = Object.entries<HeroDeclaration>(roster).map(([name, hero]) => {
  const kit = new Kit(hero)
  hero.skills(kit)
  const attributes = { [Attribute.attack]: hero.attack, [Attribute.interval]: hero.interval, ...hero.traits }
  const baseAttr = Object.entries(attributes).map(([type, value]) => attribute(Number(type), value))
  // A hero is of the element of its shots.
  const element = kit.skillRows.find(({ elementType }) => elementType)?.elementType ?? 0
  return { ...hero, name: name as HeroName, kit, baseAttr, element }
})

/** The word that tells what a hero gains at one of its `kit.stages`. */
const stageWord = (heroId: number, level: number): string =>
  level === 1 ? `hero_info_${heroId}` : `hero_skill_${heroId}_${level}`

export const heroWords: Record<string, Text> = Object.fromEntries(
  allHeroes.flatMap(({ id, called: [ch, en], kit }) => [
    [`hero_name_${id}`, { ch, en }],
    ...kit.stages.map(({ level, text }) => [stageWord(id, level), text]),
  ]),
)
