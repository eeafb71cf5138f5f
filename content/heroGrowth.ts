import { TypeElement } from '../src/consts/TypeElement'
import type { ItemHeroTableData } from '../src/staticdata/heroes'
import { Attribute, type allHeroes, attribute } from './heroes'
import type { RowOf } from './rows'

// How every hero grows outside battle. All follows by rule from its line in the roster.

export type Hero = Pick<
  (typeof allHeroes)[number],
  'id' | 'quality' | 'job' | 'attack' | 'interval' | 'element'
>

export const MYTH = 5
/** The word that tells where a hero comes from. No chest holds one that has to be called. */
export const heroSource = (quality: number) =>
  quality === MYTH ? ('notice_hero_called' as const) : ('item_source_hero' as const)

/** Cards for the step from level 1, from level 2 and so on; better heroes are rarer and need fewer. */
export const CARDS = [2, 4, 10, 20, 40, 70, 100, 140, 180, 220, 260, 300, 350, 400, 450, 500, 550, 600, 650]

/** From this level on a step also costs evolve stones, one more each time. */
export const STONES_FROM = 9

const step = (heroLevel: number, skillLevel: number, type: 3 | 4 | 11, percent: number) => ({
  heroLevel,
  skillLevel,
  skillInfo: `hero_awaken_gain_${type}` as const,
  gain: attribute(type, percent),
})

const awakenings = [
  step(4, 1, Attribute.attackPercent, 10),
  step(7, 2, Attribute.critRate, 10),
  step(10, 3, Attribute.critDamage, 30),
]
const thirdSteps = [11, 12, 13].map((level, at) => step(level, at + 4, Attribute.attackPercent, 5))
/** The first opens the super skills, the second their levels. */
export const superSteps = [step(15, 1, Attribute.critRate, 5), step(18, 2, Attribute.attackPercent, 20)]

/** For each element, one attribute adds percents to its damage, and another raises that attribute. */
const elementDamage = (element: number): number => 30 + element
const elementBonus = (element: number): number => 36 + element
export const elements = (
  [
    [TypeElement.ELEMENT_TYPE_FIRE, 'fire'],
    [TypeElement.ELEMENT_TYPE_ICE, 'snowflake'],
    [TypeElement.ELEMENT_TYPE_EARTH, 'mountain'],
    [TypeElement.ELEMENT_TYPE_LIGHT, 'sun'],
    [TypeElement.ELEMENT_TYPE_DARK, 'crescent-moon'],
  ] as const
).map(([element, drawing]) => ({
  id: elementDamage(element),
  bonus: elementBonus(element),
  drawing,
}))
const LEVELS_PER_POINT = 2

/** Each level adds this share of the first one's attack. */
const GROWTH = 0.1
const AWAKENED = [Attribute.attackPercent, Attribute.critRate, Attribute.critDamage]

/** All that a hero has gained up to a level, one entry for each type. */
export function gainsAt({ attack, element }: Hero, level: number): { type: number; value: number }[] {
  const open = [...awakenings, ...thirdSteps, ...superSteps].filter(({ heroLevel }) => heroLevel <= level)
  const sumOf = (type: number) =>
    open.reduce((sum, { gain }) => sum + (gain.type === type ? gain.value : 0), 0)
  return [
    attribute(Attribute.attack, attack * GROWTH * (level - 1)),
    ...AWAKENED.map(type => ({ type, value: sumOf(type) })).filter(({ value }) => value),
    ...(element ? [attribute(elementDamage(element), Math.floor(level / LEVELS_PER_POINT))] : []),
  ]
}

export const SHOWN_ATTRIBUTES = [Attribute.attack, Attribute.interval, ...AWAKENED]
export const attributeIcon = (type: number): string => `ui/icon/attribute/${type}.png`
export const awakenedIcon = (id: number): string => `ui/icon/awakened/${id}.png`

const withoutGain = (steps: typeof awakenings) => steps.map(({ gain: _, ...entry }) => entry)

/** What a hero's row says of its growth. */
export function growthColumns(hero: Hero): Partial<RowOf<typeof ItemHeroTableData.columns>> {
  const born: Record<number, number> = {
    [Attribute.attack]: hero.attack,
    [Attribute.interval]: hero.interval,
  }
  const { element } = hero
  const shown = element ? [...SHOWN_ATTRIBUTES, elementDamage(element)] : SHOWN_ATTRIBUTES
  return {
    heroElementArr: element ? [elementDamage(element), elementBonus(element)] : [],
    professional_icon_element: element ? attributeIcon(elementDamage(element)) : '',
    hasAwakenSkill: true,
    awakenSkillList: withoutGain(awakenings),
    awakenThreeStep: withoutGain(thirdSteps),
    superSkillStep: withoutGain(superSteps),
    clientBasisData: shown.map(type => ({ ...attribute(type, born[type] ?? 0), mainType: type })),
  }
}

/** A super skill strikes by itself every few seconds, with a share of its hero's attack for each of its levels. */
export const superSkills = [
  { name: 'meteor', drawing: 'comet', seconds: 6, percent: 120 },
  { name: 'nova', drawing: 'collision', seconds: 5, percent: 40 },
  { name: 'thunder', drawing: 'cloud-with-lightning', seconds: 2, percent: 35 },
] as const

export const superSkillIcon = (name: string): string => `ui/icon/superSkill/${name}.png`
