import {
  drops,
  StructAttribute,
  StructCostItem,
  StructPveFunction,
  StructSuitProperty,
  StructSuitPropertyNow,
  StructUpgradeDemand,
  StructUpstepAttr,
} from './cells'
import { ints, key, list, number, text, texts, words } from './columns'
import { table } from './table'

// Equipment of heroes.

/** By equipment item id. */
export class EquipLimitTableData extends table('EquipLimitTableData', {
  id: key,
  /** Highest strengthening level; the reachable level is also capped at the player's level plus 10. */
  lvMax: number,
  /** Highest star. */
  starMax: number,
  /** Highest up-step. */
  upstepMax: number,
}) {}

export class EquipLvTableData extends table('EquipLvTableData', {
  equipID: number,
  level: number,
  cost: number,
  rate: number,
  attr: list(StructAttribute),
  cdTime: number,
  /**
   * Highest star reachable at this level; the reachable star is the smaller of it and
   * EquipLimitTableData.starMax.
   */
  maxStarLevel: number,
}) {}

/** By equipment item id. */
export class EquipTableData extends table('EquipTableData', {
  id: key,
  type: number,
  /** The base attributes, read by position. */
  attr: list(StructAttribute),
  canInsert: number,
  bigImage: text,
  pinjie: number,
  /** Key of SuitTableData. */
  suitid: number,
  costScrollid: number,
  costScrollnum: number,
  costZijinshinum: number,
  scrollPieceId: number,
  costItemid: number,
  costItemnum: number,
  equipSubType: number,
  equipPinji: number,
}) {}

export class EquipUpstepTableData extends table('EquipUpstepTableData', {
  equipID: number,
  equipStep: number,
  upCost: list(StructCostItem),
  attr: list(StructUpstepAttr),
  effectAttr: list(StructAttribute),
  effectTitle: text,
  jieIcon: text,
  conditionTip: text,
}) {}

export class ItemEquipLevelTableData extends table('ItemEquipLevelTableData', {
  equipID: number,
  equipLevel: number,
  exp: number,
  prize: drops,
  attr: list(StructAttribute),
  allAttr: list(StructAttribute),
  groupAllAttr: list(StructAttribute),
  pveFunctions: ints,
  fightValue: number,
  clientAttr: ints,
  info: text,
}) {}

/** By item id of an experience piece. */
export class ItemEquipPieceTableData extends table('ItemEquipPieceTableData', {
  id: key,
  /** Experience that one piece adds when it is fed to a hero equipment piece. */
  exp: number,
}) {}

export class ItemEquipSuitAttrTableData extends table('ItemEquipSuitAttrTableData', {
  suitId: number,
  effectNum: number,
  pveFuncVec: list(StructPveFunction),
  pveFuncVecLevelInfo: ints,
  pveFuncVecInfo: texts,
  info: text,
}) {}

export class ItemEquipSuitTableData extends table('ItemEquipSuitTableData', {
  id: number,
  /** Hero item id; the suit's resonance counts only on this hero, and its panel shows this hero. */
  specialHero: number,
  /** Item ids of the suit's pieces. */
  equipVec: ints,
  suitName: text,
  info: text,
}) {}

/** By item id of a hero equipment piece. */
export class ItemEquipTableData extends table('ItemEquipTableData', {
  id: key,
  /** Wear position. */
  pos: number,
  /** The hero jobs that can wear the piece. */
  heroGroup: ints,
  heroQuility: number,
  baseFightValue: number,
  info: text,
}) {}

/** By item id of an attribute-item upgrade material. */
export class ItemHeroAttrLevelUpExchangeTableData extends table('ItemHeroAttrLevelUpExchangeTableData', {
  id: key,
  /** How many of this material one general piece, item 300000, replaces. */
  num: number,
  cost: drops,
}) {}

export class ItemHeroAttrLevelUpInfoTableData extends table('ItemHeroAttrLevelUpInfoTableData', {
  id: key,
  /** The hero's attribute items, in slot order. */
  itemid: ints,
  /** Word keys: the description of each slot. */
  iteminfo: words,
  /** For each slot, the total level at which it opens; the last entry is the highest total level. */
  itemLevelNum: ints,
  itemStepNum: texts,
  itemNameIcon: text,
}) {}

export class ItemHeroAttrLevelUpLevelTableData extends table('ItemHeroAttrLevelUpLevelTableData', {
  itemID: number,
  itemLevel: number,
  totalItemLevel: number,
  /** Number of open slots at this total level. */
  quality: number,
  itemGroup: number,
  /**
   * The first entry's itemLevel is the hero level needed; a second entry names another attribute item by
   * itemID that must have reached its itemLevel.
   */
  UpgradeDemand: list(StructUpgradeDemand),
  /** The first entry is the material spent. */
  cost: drops,
  attr: list(StructAttribute),
  /** For each attr entry, the ItemClientHeroTableData row that shows it. */
  clientAttrID: ints,
}) {}

export class ItemHeroEquipPosLockTableData extends table('ItemHeroEquipPosLockTableData', {
  heroID: number,
  pos: number,
  level: number,
}) {}

export class ItemStarTableData extends table('ItemStarTableData', {
  /** Equipment item id. */
  itemID: number,
  starLevel: number,
  /** Star experience at which this star begins. */
  starExp: number,
  /** Attributes added at this star. */
  attr: list(StructAttribute),
  /** Highest up-step reachable at this star. */
  maxUpstep: number,
  /**
   * Experience from this star to the next; 0 at the last star, which then covers every higher experience.
   */
  starNextExp: number,
  conditionTip: text,
}) {}

/** By suit id, from EquipTableData.suitid. */
export class SuitTableData extends table('SuitTableData', {
  id: key,
  suittype: number,
  suitName: text,
  equipIds: ints,
  suitDesc: text,
  property2: list(StructSuitProperty),
  property3: list(StructSuitProperty),
  property4: list(StructSuitProperty),
  propertynow2: list(StructSuitPropertyNow),
  propertynow3: list(StructSuitPropertyNow),
  propertynow4: list(StructSuitPropertyNow),
  profession: ints,
}) {}

export class ItemEquipForgeStarTableData extends table('ItemEquipForgeStarTableData', {
  equipId: number,
  star: number,
  equipCost: drops,
  extCost: drops,
  levelUpTo: number,
  attr: list(StructAttribute),
}) {}
