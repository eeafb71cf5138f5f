import { allHeroes, type HeroName } from '../heroes'
import type { BuildName } from './builds'
import type { ExtraName } from './extras'
import type { MoveName } from './gestures'
import type { Head } from './heads'
import type { HabitName } from './heroMoves'
import type { MannerName } from './manners'
import type { MountName } from './mounts'
import type { TailName } from './tails'
import type { WeaponName } from './weapons'

export interface HeroLook {
  /** Of the avatar; the ids of its animations follow from it. */
  id: number
  head: Head
  /** Its eyes and mouth, where a painted head has others than its own. */
  mood?: string
  /** Sturdy unless it says otherwise. */
  build?: BuildName
  weapon: WeaponName
  /** How it attacks: several moves at once. Bosses don't. */
  gesture?: readonly MoveName[]
  /** What it does as it stands about, besides what its build does. */
  habit?: HabitName
  /** How it comes, leaps and takes a blow, if not as its build does. */
  manner?: MannerName
  /** Of the dress. */
  colour: string
  /** Of hands, bare arms and fur. */
  skin: string
  boots: string
  cape?: string
  shield?: boolean
  tail?: TailName
  /** In place of feet. */
  mount?: MountName
  /** What else stands out from its outline. */
  extras?: readonly ExtraName[]
  /** An icon on its head. */
  hat?: string
  /** The colour of a light behind it. */
  halo?: string
}

export const heroes = Object.fromEntries(
  allHeroes.map(({ name, id, look }) => [name, { id, ...look }]),
) as Record<HeroName, HeroLook>

/** What heroes look like once they are transformed. */
export const secondForms: Record<string, HeroLook> = Object.fromEntries(
  allHeroes.flatMap(({ name, kit }) => (kit.secondLook ? [[`${name}Transformed`, kit.secondLook]] : [])),
)
