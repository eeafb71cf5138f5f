import { type HeroAttribute, ownFightValue, summed } from '@/modules/herocultivatemain/growth'
import {
  ItemHeroLevelTableData,
  ItemHeroSkillLevelUpTableData,
  ItemHeroTableData,
  OWN_LOOK,
} from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { ItemHeroSkinGroupTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { type Stack, stacksOf } from './bag'
import { askFeatures } from './features'
import { kept } from './kept'
import type { Role } from './roles'
import { rowOf, rowsOf } from './tables'

// What a role has made of its heroes, and what that is worth in a battle.

export interface Training {
  /** The item id of the skin that it was given last. */
  skin?: number
  /** The one that it wore before a timed one, and wears again after it. */
  lastingSkin?: number
  /** By skill; one that is absent has level 1. */
  skillLevels: Record<number, number>
  /** By group: the skill that is put on. */
  equipped: Record<number, number>
}

const trainings = kept('heroTraining', (): Record<number, Training> => ({}))

export function trainingOf(role: Role, heroId: number): Training {
  trainings(role)[heroId] ??= { skillLevels: {}, equipped: {} }
  return trainings(role)[heroId]
}

const levelRows = single(
  () => new Map(rowsOf(ItemHeroLevelTableData).map(row => [`${row.heroID} ${row.heroLevel}`, row])),
)

export const levelRowOf = (heroId: number, level: number): ItemHeroLevelTableData | undefined =>
  levelRows().get(`${heroId} ${level}`)

export const skillRowOf = ({ skillLevels }: Training, skillId: number) =>
  rowsOf(ItemHeroSkillLevelUpTableData).find(
    row => row.heroskillID === skillId && row.skillLevel === (skillLevels[skillId] ?? 1),
  )

export const heroesOf = (role: Role): Stack[] =>
  stacksOf(role).filter(({ id, level }) => levelRowOf(id, level))

export const skinGroupOf = (skinId: number): ItemHeroSkinGroupTableData | undefined =>
  rowsOf(ItemHeroSkinGroupTableData).find(({ heroSkinID }) => heroSkinID.includes(skinId))

/** After a timed skin has run out another one of the same look, where the role has it, or else the one worn before. */
export function wornSkin(role: Role, heroId: number): Stack | undefined {
  const { skin, lastingSkin } = trainings(role)[heroId] ?? {}
  if (!skin) return undefined
  const held = stacksOf(role)
  const group = skinGroupOf(skin)?.heroSkinID ?? []
  return (
    held.find(({ id }) => id === skin) ??
    held.find(({ id }) => group.includes(id)) ??
    held.find(({ id }) => id === lastingSkin)
  )
}

export function putOnSkin(role: Role, heroId: number, skin: number | undefined): void {
  const training = trainingOf(role, heroId)
  if (!rowOf(ItemTableData, training.skin ?? 0)?.expiryTime) training.lastingSkin = training.skin
  training.skin = skin
}

/** The heroes whose skin has run out since this was asked. */
export const undressed = (role: Role): Stack[] =>
  Object.entries(trainings(role)).flatMap(([heroId, training]) => {
    const worn = wornSkin(role, Number(heroId))?.id
    if (worn === training.skin) return []
    training.skin = worn
    return stacksOf(role).filter(({ id }) => id === Number(heroId))
  })

function equippedSkills(role: Role, heroId: number): ItemHeroSkillLevelUpTableData[] {
  const training = trainings(role)[heroId]
  return Object.values(training?.equipped ?? {}).flatMap(id => skillRowOf(training, id) ?? [])
}

/** What all of a role's heroes and skins give to each of its heroes. */
function collectionBonus(role: Role): HeroAttribute[] {
  const stacks = stacksOf(role)
  const skins = new Set(stacks.map(({ id }) => skinGroupOf(id)))
  const rows = [...stacks.map(({ id, level }) => levelRowOf(id, level)), ...skins]
  return summed(...rows.map(row => row?.allAttr))
}

/** What a hero is born with and what its level adds. */
export const attributesAt = (heroId: number, level: number): HeroAttribute[] =>
  summed(rowOf(ItemHeroTableData, heroId)!.baseAttr, levelRowOf(heroId, level)?.attr)

/** A hero as it goes into a match. Of a robot's only the level is known. */
export interface MatchHero {
  readonly id: number
  readonly uuid: number
  readonly level: number
  readonly skinGroup?: number
  /** What comes on top of `attributesAt`. */
  readonly bonus?: readonly HeroAttribute[]
  readonly superSkills?: readonly number[]
}

const NO_OWN_HERO = 0

/** What a role gives to all heroes of an array, so also to a lent one. */
export const bonusForAll = (role: Role, arrayId: number): HeroAttribute[] =>
  summed(collectionBonus(role), ...askFeatures('heroAttributes', role, NO_OWN_HERO, arrayId))

/** Those of the heroes that the role owns, with all that it has made of them. */
export function matchHeroesOf(role: Role, heroIds: readonly number[], arrayId: number): MatchHero[] {
  const stacks = stacksOf(role)
  const forAll = collectionBonus(role)
  return heroIds
    .flatMap(heroId => stacks.find(({ id }) => id === heroId) ?? [])
    .map(({ id, uuid, level }) => ({
      id,
      uuid,
      level,
      skinGroup: skinGroupOf(wornSkin(role, id)?.id ?? 0)?.heroSkinGroupID ?? OWN_LOOK,
      bonus: summed(forAll, ...askFeatures('heroAttributes', role, id, arrayId)),
      superSkills: equippedSkills(role, id).map(({ battleSkill }) => battleSkill),
    }))
}

export function fightValueOf(role: Role, heroIds: readonly number[], arrayId: number): number {
  const own = heroesOf(role)
    .filter(({ id }) => heroIds.includes(id))
    .map(({ id, level }) => {
      const skillLevels = equippedSkills(role, id).map(({ skillLevel }) => skillLevel)
      return ownFightValue(levelRowOf(id, level), skillLevels)
    })
  return sumOf([...own, ...askFeatures('fightValue', role, heroIds, arrayId)])
}
