import { drops, StructAttribute, StructGemstoneValue } from './cells'
import { flag, ints, key, list, number, one, text, word } from './columns'
import { table } from './table'

// Rune stones, legend gems, gemstones and runes.

export class CSVRuneStoneTypeTableData extends table('CSVRuneStoneTypeTableData', {
  /** Matches a rune stone's slotType. */
  typeId: number,
  type: number,
  name: text,
  icon: text,
  sortIndex: number,
  showQuality: number,
  attrType: number,
  /** The suit types shown under this type. */
  suitType: ints,
  /**
   * Order of the stone's position when rune stones are sorted; it weighs 1000 in the sort weight, below
   * quality at 10000 and above rarity.
   */
  partSort: number,
}) {}

export class ItemGemCompositeTableData extends table('ItemGemCompositeTableData', {
  slotType: number,
  quality: number,
  /** Stones a composition takes. */
  itemNum: number,
  compositePoolID: number,
}) {}

export class ItemGemConvertTableData extends table('ItemGemConvertTableData', {
  id: number,
  multiplier: number,
  convertItem: drops,
}) {}

/** By item id of a rune stone. */
export class ItemGemTableData extends table('ItemGemTableData', {
  id: key,
  slotType: number,
  type: number,
  suitType: number,
  allAttr: list(StructAttribute),
  trainerAttr: list(StructAttribute),
  /**
   * The first entry names a condition row whose numbers come in pairs of attribute type and value; an odd
   * count is a data fault that the stone reports in the log and then carries no conditions.
   */
  pvpCondAttrID: ints,
  allPveFunctions: ints,
  trainerPveFunctions: ints,
  baseFightValue: number,
  /** Non-zero: a rare stone, marked in reward lists; it adds 100 to the sort weight instead of 1. */
  rare: number,
  /** Stones of one word type add their attrValue together. */
  wordType: number,
  /** 0: the stone is listed among the special stones of its word type instead of adding a value. */
  attrValue: number,
}) {}

export class ItemGemstoneTableData extends table('ItemGemstoneTableData', {
  id: number,
  type: number,
  gemstoneID: number,
  level: number,
  jie: number,
  canUp: number,
  valueInfo: list(StructGemstoneValue),
  sortindex: number,
  levelType: number,
  composeToID: number,
  composeNeedNum: number,
  expToID: number,
  expNeed: number,
  expEatCheck: ints,
  expAdd: number,
  messageID: number,
  sortShow: number,
  priorAsExp: number,
}) {}

export class ItemLegendGemFragmentDecomposeTableData extends table(
  'ItemLegendGemFragmentDecomposeTableData',
  {
    quality: number,
    output: drops,
    /** Skeleton animation shown on legend gems of this quality. */
    skeleton: number,
    fragmentName: text,
  },
) {}

export class ItemLegendGemLevelTableData extends table('ItemLegendGemLevelTableData', {
  gemId: number,
  level: number,
  attr: list(StructAttribute),
  /** The first entry is the dust spent for the next level. */
  cost: drops,
  fightValueAll: number,
}) {}

export class ItemLegendGemStarTableData extends table('ItemLegendGemStarTableData', {
  gemId: number,
  star: number,
  /** The first entry is the material for the next star. */
  cost: drops,
  /** Battle function ids that the gem gives at this star. */
  activeSkills: ints,
  passiveSkills: ints,
  fightValueAll: number,
  rightValIds: ints,
  allAttr: list(StructAttribute),
  invalidTypes: ints,
  /** How many of the shown stars are awakened; above 0 marks the star as awakened. */
  awaken: number,
  hurtValue: one(StructAttribute),
  forceline: number,
  /** Word key; empty: the gem shows the text of "legend_stone_info_text_active_none". */
  activeSkillInfo: word,
  passiveSkillInfo: word,
}) {}

/** By item id of a legend gem. */
export class ItemLegendGemTableData extends table('ItemLegendGemTableData', {
  id: key,
  /** The star list shows at most this many stars. */
  awakeLevel: number,
  /** Item id of the gem's fragment. */
  fragmentId: number,
  /** Fragments needed to compose the gem. */
  composeNeed: number,
  canWear: number,
  shield: flag,
  information: text,
  des: text,
}) {}

/** By item id of a rune. */
export class ItemRuneTableData extends table('ItemRuneTableData', {
  id: key,
  runeType: number,
  runeID: number,
  /** Level shown on the rune's icon. */
  runeLevel: number,
  /** Slot type; 1 is the small rune slot, any other slot type shows the rate mark in reward lists. */
  holeType: number,
  priority: number,
  cost: drops,
  decompose: drops,
  /** Group shown on the icon. */
  showGroup: number,
  gemID: number,
  levelIcon: text,
  startUsing: number,
  skillIcon: text,
  runeArrtNum: number,
  spineUrl: text,
  /** Index of the icon's background frame. */
  level_bg_icon: number,
}) {}
