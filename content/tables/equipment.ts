import { RoleType } from '../../src/modules/battle/base/kinds'
import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import {
  ItemEquipForgeStarTableData,
  ItemEquipLevelTableData,
  ItemEquipPieceTableData,
  ItemEquipSuitAttrTableData,
  ItemEquipSuitTableData,
  ItemEquipTableData,
  ItemHeroEquipPosLockTableData,
} from '../../src/staticdata/equipment'
import { ItemChooseBoxTableData, ItemTableData } from '../../src/staticdata/items'
import {
  CSVStrengthLimitTableData,
  PveFunctionStrengthTableData,
  PveFunctionTableData,
} from '../../src/staticdata/skills'
import {
  allPieces,
  Crate,
  EQUIP_EXP,
  type Piece,
  POSITION_LEVELS,
  plainPieces,
  RELIC_SHARD,
  suits,
  WHETSTONE,
} from '../equipment'
import { Attribute, allHeroes, attribute, Job } from '../heroes'
import { itemIcon } from '../items'
import { diamonds, Good, gold } from '../prizes'
import { randomBox } from '../randomBox'
import { ofAttack } from '../roster/phrases'
import { item, rows } from '../rows'
import { exchanges } from '../shop'
import type { WordKey } from '../words'
import { shopPrices } from '../worth'

const FORGED_FROM_QUALITY = 3
const TOP_STAR = 5
/** By the star that they pay for. */
const COPIES = [0, 1, 1, 2, 2, 3]

/** By position: its two attributes, and how much of each one quality gives. The second comes with forging quality. */
const GAINS = [
  [attribute(Attribute.attackPercent, 2), attribute(Attribute.critRate, 0.3)],
  [attribute(Attribute.attack, 1), attribute(Attribute.attackPercent, 0.5)],
  [attribute(Attribute.critRate, 0.6), attribute(Attribute.critDamage, 1.5)],
  [attribute(Attribute.critDamage, 3), attribute(Attribute.attackPercent, 0.5)],
]

const isForged = ({ quality }: Piece): boolean => quality >= FORGED_FROM_QUALITY
const levelLimit = (star: number): number => 10 + 3 * star
const fromZeroTo = (last: number): number[] => Array.from({ length: last + 1 }, (_, at) => at)

const gainsOf = (piece: Piece, share: number) =>
  GAINS[piece.pos - 1]
    .slice(0, isForged(piece) ? 2 : 1)
    .map(({ type, value }) => ({ type, value: Math.round(value * piece.quality * share) }))

export const items = rows(
  ItemTableData,
  allPieces.map(({ id, quality, effect }) => ({
    id,
    quality,
    type: ItemType.heroEquip,
    bag: BagKind.heroEquip,
    name_word: `item_name_${id}` as WordKey,
    source_word: 'item_source_equipment' as const,
    info_word: effect ? (`gear_info_${effect}` as WordKey) : ('' as const),
    icon: itemIcon(id),
    icon_small: itemIcon(id),
  })),
)

export const pieces = rows(
  ItemEquipTableData,
  allPieces.map(({ id, pos, job, quality }) => ({
    id,
    pos,
    heroGroup: job ? [job] : Object.values(Job),
    baseFightValue: 40 * quality,
  })),
)

export const levels = rows(
  ItemEquipLevelTableData,
  allPieces.flatMap(piece =>
    fromZeroTo(levelLimit(isForged(piece) ? TOP_STAR : 0)).map(level => ({
      equipID: piece.id,
      equipLevel: level,
      exp: 5 * piece.quality * (level + 2),
      attr: gainsOf(piece, 1 + level / 10),
      pveFunctions: piece.effect ? [piece.effect] : [],
      fightValue: 4 * piece.quality * level,
    })),
  ),
)

export const stars = rows(
  ItemEquipForgeStarTableData,
  allPieces.filter(isForged).flatMap(piece =>
    fromZeroTo(TOP_STAR).map(star => ({
      equipId: piece.id,
      star,
      equipCost: star ? [item(piece.id, COPIES[star])] : [],
      extCost: star ? [gold(200 * piece.quality * star)] : [],
      levelUpTo: levelLimit(star),
      attr: star ? gainsOf(piece, star / 4) : [],
    })),
  ),
)

export const food = rows(ItemEquipPieceTableData, [
  { id: EQUIP_EXP, exp: 1 },
  { id: WHETSTONE, exp: 20 },
])

export const positions = rows(
  ItemHeroEquipPosLockTableData,
  allHeroes.flatMap(({ id }) => POSITION_LEVELS.map((level, at) => ({ heroID: id, pos: at + 1, level }))),
)

// Suits. Their texts are words' keys, since the player may change the language.

export const suitRows = rows(
  ItemEquipSuitTableData,
  suits.map(({ id, heroId, pieces }) => ({
    id,
    specialHero: heroId,
    equipVec: pieces.map(piece => piece.id),
    suitName: `gear_name_${id}`,
  })),
)

export const suitTexts = rows(
  ItemEquipSuitAttrTableData,
  suits.flatMap(({ id: suitId, effects }) =>
    effects.map(({ id, pieces, resonance, attack }) => ({
      suitId,
      effectNum: pieces,
      pveFuncVec: [{ id }],
      pveFuncVecLevelInfo: [resonance],
      pveFuncVecInfo: [attack ? `equip_suit_attack_${attack}` : `gear_info_${id}`],
    })),
  ),
)

const attackBonuses = suits.flatMap(({ heroId, effects }) =>
  effects.flatMap(({ id, attack }) => (attack ? { id, heroId, attack } : [])),
)

export const suitLimits = rows(
  CSVStrengthLimitTableData,
  attackBonuses.map(({ id, heroId, attack }) => ({
    id,
    roleTypeLimit: RoleType.tower,
    jobLimit: -1,
    heroLimit: heroId,
    attr: ofAttack(attack / 100),
  })),
)
export const suitStrengths = rows(
  PveFunctionStrengthTableData,
  attackBonuses.map(({ id }) => ({ id, strengthLimitVec: [id] })),
)
export const suitFunctions = rows(
  PveFunctionTableData,
  attackBonuses.map(({ id }) => ({ id, type: 1, battleSubID: id })),
)

// Where it all comes from.

/** The weight of each piece, by its quality. */
const crateOf = (id: number, from: readonly Piece[], weights: Readonly<Record<number, number>>) =>
  randomBox(
    id,
    from.filter(({ quality }) => weights[quality]).map(piece => [item(piece.id), weights[piece.quality]]),
  )

export const crates = rows(ItemChooseBoxTableData, [
  crateOf(Crate.plain, plainPieces, { 1: 55, 2: 35, 3: 10 }),
  crateOf(Crate.fine, plainPieces, { 3: 70, 4: 25, 5: 5 }),
  crateOf(
    Crate.suit,
    suits.flatMap(suit => suit.pieces),
    { 4: 1 },
  ),
])

export const [armouryGroup, armoury] = exchanges(822001, [
  { id: 822011, price: gold(500), goods: item(RELIC_SHARD, 20), daily: 3 },
  { id: 822012, price: diamonds(10 * shopPrices[Good.chaosStone]), goods: item(Good.chaosStone, 10) },
  { id: 822013, price: gold(200), goods: item(WHETSTONE, 10), daily: 5 },
  { id: 822014, price: gold(150), goods: item(Crate.plain), daily: 5 },
  { id: 822015, price: diamonds(80), goods: item(Crate.fine) },
  { id: 822016, price: diamonds(200), goods: item(Crate.suit), level: 10 },
])
