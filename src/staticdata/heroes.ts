import {
  drops,
  HeroCardGroupID,
  StructAttribute,
  StructAwakenSkill,
  StructBoundaryAttr,
  StructClientBasisData,
  StructCostItem,
  StructHeroSkill,
  StructLinkAttr,
  StructLinkAttrLevel,
} from './cells'
import { flag, ints, key, list, number, text, texts, word, words } from './columns'
import { table } from './table'

/** The `heroSkinGroupID` of a hero's own look. */
export const OWN_LOOK = 1

// How heroes grow outside battle.

export class CSVAttributeTypeData extends table('CSVAttributeTypeData', {
  id: number,
  name: text,
  type: number,
  icon: text,
  info: text,
}) {}

export class HeroBoundaryTableData extends table('HeroBoundaryTableData', {
  heroID: number,
  boundaryLevel: number,
  conditionReboreNum: number,
  cost: list(StructCostItem),
  attr: list(StructBoundaryAttr),
  heroTalent: ints,
  maxHeroLevel: number,
  url: text,
  colorString: text,
  boundaryNum: number,
  boundaryType: number,
  tag: text,
}) {}

export class HeroCardGroupClientTableData extends table('HeroCardGroupClientTableData', {
  id: number,
  difficulty: ints,
  cardgroupInfo: words,
  cardgroup_heroId: list(HeroCardGroupID),
}) {}

/** By day number, from 1. */
export class HeroLandBayTableData extends table('HeroLandBayTableData', {
  day: key,
  /** Task ids of the day. */
  taskid: ints,
  /** The tasks shown for the day. */
  clientTaskID: ints,
}) {}

export class HeroLandStarTableData extends table('HeroLandStarTableData', {
  id: number,
  /** Stars needed for the reward. */
  NeedNum: number,
  /** Item id of the star item counted. */
  NeedItemid: number,
  /** Drop id of the reward; its first shown item is displayed. */
  dropid: number,
  /** Star group. */
  groupid: number,
  /** Icon shown when the reward item is item 16 or 20. */
  icon: text,
}) {}

/** By attribute type. */
export class ItemClientHeroTableData extends table('ItemClientHeroTableData', {
  id: key,
  icon: text,
  /** The attribute's shown name, shown without a word lookup. */
  info: text,
  /** Suffix written after the value, such as a percent sign. */
  symbol: text,
  /** A word key in the foreign and Facebook editions, shown as it stands elsewhere. */
  show: text,
  /** The stored attribute value is divided by it before it is shown. */
  ratio: number,
}) {}

export class ItemHeroLevelTableData extends table('ItemHeroLevelTableData', {
  heroID: number,
  heroLevel: number,
  cost: drops,
  prize: drops,
  attr: list(StructAttribute),
  allAttr: list(StructAttribute),
  /** Shown in the guild's hero lending panel. */
  sociatyWarBorrowNum: number,
  fightValue: number,
  fightValueAll: number,
  /**
   * Item id of the hero card spent for the next level; 0 at the last level, which the level bar shows as
   * "MAX".
   */
  heroCard: number,
  /** Cards needed for the next level. */
  needCount: number,
  linkAttr: list(StructLinkAttr),
  linkAttrLevel: list(StructLinkAttrLevel),
  client_id: number,
}) {}

export class ItemHeroPithTableData extends table('ItemHeroPithTableData', {
  id: number,
  /** Item id of the pith item of heroes of this quality. */
  pithId: number,
  heroQuality: number,
  convertCount: number,
}) {}

export class ItemHeroSkillGroupTableData extends table('ItemHeroSkillGroupTableData', {
  heroskillID: number,
  skillGroupID: number,
}) {}

export class ItemHeroSkillLevelUpTableData extends table('ItemHeroSkillLevelUpTableData', {
  heroskillID: number,
  skillLevel: number,
  condHeroLevel: number,
  cost: drops,
  /** Item id spent for the next skill level. */
  heroCard: number,
  /**
   * How many: of heroCard when it is set, else of the first cost item; a row with no heroCard, no
   * needCount and no cost is the last level.
   */
  needCount: number,
  battleSkill: number,
  cooprationSkill: number,
  skillInfo: word,
  /** Word key whose text is an image address. */
  skillNameUrl: word,
  iconUrl: text,
}) {}

export class ItemHeroSkillUnlockTableData extends table('ItemHeroSkillUnlockTableData', {
  heroID: number,
  heroLevel: number,
  skill: list(StructHeroSkill),
}) {}

/** By hero id of a myth hero. */
export class ItemMythHeroTableData extends table('ItemMythHeroTableData', {
  id: key,
  /** The summon cost; its first entry is the material counted. */
  callCost: drops,
  /**
   * The hero ids linked to the myth hero; the summon is offered when the player owns all of them and at
   * least the number of the first callCost entry.
   */
  linkHeros: ints,
  heroStr: texts,
  mytHeroStr: text,
}) {}

export class SubloadingHeroTableData extends table('SubloadingHeroTableData', {
  heroId: number,
  name: word,
  /** Image address of the quality badge. */
  quality: text,
  icon: text,
  skillIcon: text,
  skillDes: word,
}) {}

export class ItemHeroTableData extends table('ItemHeroTableData', {
  id: key,
  heroID: number,
  professional_icon: text,
  professional_icon_small: text,
  professional_icon_element: text,
  professiona_txtl_icon: text,
  txt_professional_info: word,
  gender: number,
  ratePVE: number,
  ratePVP: number,
  heroIcon: text,
  heroIconAnimotion: ints,
  heroInfoPicture: text,
  heroElementArr: ints,
  clientBasisData: list(StructClientBasisData),
  heroIntroduce: word,
  matchHeroID: ints,
  hasAwakenSkill: flag,
  awakenSkillList: list(StructAwakenSkill),
  awakenThreeStep: list(StructAwakenSkill),
  superSkillStep: list(StructAwakenSkill),
  startUsing: number,
  unlockGrade: number,
  heroJob: number,
  heroSkinGroupID: number,
  prize: drops,
  hasEquip: flag,
  hasEquipment: flag,
  strName: text,
  baseAttr: list(StructAttribute),
  buidePopWordGroup: ints,
  mixPopWordGroup: ints,
  levelUpPopWordGroup: ints,
  helperLevelUpType: number,
  helperMixType: number,
}) {}
