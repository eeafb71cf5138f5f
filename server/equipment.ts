import { type HeroAttribute, summed } from '@/modules/herocultivatemain/growth'
import { type ExpOfLevel, reaches, resonanceOf } from '@/modules/herocultivatemain/itemheroequip/equipRules'
import { grouped } from '@/modules/utils/shapes'
import {
  ItemEquipForgeStarTableData,
  ItemEquipLevelTableData,
  ItemEquipTableData,
} from '@/staticdata/equipment'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { suits } from '../content/equipment'
import { type Stack, stacksOf } from './bag'
import { kept } from './kept'
import type { Role } from './roles'
import { rowOf, rowsOf } from './tables'

// What has become of a role's pieces of equipment, and what that is worth in a battle. A piece's level is its stack's.

interface PieceState {
  exp: number
  star: number
  /** The unique id of the hero that wears it; 0 for nobody. */
  owner: number
}

const FRESH: Readonly<PieceState> = { exp: 0, star: 0, owner: 0 }

/** By unique id. Fresh pieces have no entry. */
const states = kept('equipment', (): Record<number, PieceState> => ({}))

export const stateOf = (role: Role, piece: Stack): Readonly<PieceState> => states(role)[piece.uuid] ?? FRESH

export function setState(role: Role, piece: Stack, change: Partial<PieceState>): void {
  states(role)[piece.uuid] = { ...stateOf(role, piece), ...change }
}

/** It leaves the bag at the next `change`. */
export function useUp(role: Role, piece: Stack): void {
  piece.count = 0
  delete states(role)[piece.uuid]
}

export const pieceRowOf = ({ id }: Stack): ItemEquipTableData | undefined => rowOf(ItemEquipTableData, id)

const levelRows = single(() => grouped(rowsOf(ItemEquipLevelTableData), row => row.equipID))
const starRows = single(() => grouped(rowsOf(ItemEquipForgeStarTableData), row => row.equipId))

const levelRowOf = ({ id, level }: Stack) => levelRows()[id][level]

/** From star 0 on; none for a piece that can't be forged. */
export const starsOf = ({ id }: Stack): readonly ItemEquipForgeStarTableData[] => starRows()[id] ?? []

export const expOf =
  ({ id }: Stack): ExpOfLevel =>
  level =>
    levelRows()[id][level].exp

export const maxLevelOf = (role: Role, piece: Stack): number =>
  starsOf(piece)[stateOf(role, piece).star]?.levelUpTo ?? levelRows()[piece.id].length - 1

export function wornBy(role: Role, hero: Stack): Stack[] {
  const all = states(role)
  return stacksOf(role).filter(({ uuid }) => all[uuid]?.owner === hero.uuid)
}

function wornByKind(role: Role, heroId: number): Stack[] {
  const hero = stacksOf(role).find(({ id }) => id === heroId)
  return hero ? wornBy(role, hero) : []
}

export const wornAttributes = (role: Role, heroId: number): HeroAttribute[] =>
  summed(
    ...wornByKind(role, heroId).flatMap(piece => [
      levelRowOf(piece).attr,
      starsOf(piece)[stateOf(role, piece).star]?.attr,
    ]),
  )

export const wornValue = (role: Role, heroId: number): number =>
  sumOf(wornByKind(role, heroId), piece => pieceRowOf(piece)!.baseFightValue + levelRowOf(piece).fightValue)

/** The functions of a hero's pieces, and of its own suit. */
export function wornFunctions(role: Role, heroId: number): number[] {
  const worn = wornByKind(role, heroId)
  const ofSuits = suits
    .filter(suit => suit.heroId === heroId)
    .flatMap(({ pieces, effects }) => {
      const stars = worn
        .filter(({ id }) => pieces.some(piece => piece.id === id))
        .map(piece => stateOf(role, piece).star)
      const state = { pieces: stars.length, resonance: resonanceOf(stars, pieces.length) }
      return effects.filter(effect => reaches(state, effect)).map(({ id }) => id)
    })
  return [...worn.flatMap(piece => levelRowOf(piece).pveFunctions), ...ofSuits]
}
