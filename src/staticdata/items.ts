import { drops, StructChooseBoxItem, StructDropPreview, StructDropShow } from './cells'
import { flag, ints, key, list, number, one, text, texts, word } from './columns'
import { table } from './table'

// Items, chests and drops.

/** By drop id. */
export class DropTableData extends table('DropTableData', {
  id: key,
  executeProbability: number,
  probabilityType: number,
  exclusive: flag,
  dropNum: number,
  itemsCertainly: number,
  itemsProbability: number,
  probabilityMaxNum: number,
  replenishType: number,
  /** Ids of further drop rows that are shown together with this one. */
  dropgroup: ints,
  /**
   * 0: the shown number is showNum; 1: the shown number is showBaseNum plus the smaller of additionMax
   * and the player's score times additionValue1 divided by 10000, rounded down.
   */
  addition: number,
  additionMax: number,
  additionValue1: number,
  excludeExist: flag,
  /** The item or hero shown for this drop. */
  showType: one(StructDropShow),
  /** The shown number; an empty text shows no number and no item for this row. */
  showNum: text,
  showBaseNum: number,
  previewType: number,
  /** The entries of the hero preview list of a chest. */
  previewIDList: list(StructDropPreview),
  /** The items shown as the content of this drop. */
  showDropItemList: drops,
  seasonShow: number,
  seasonAddUrl: text,
  seasonAddInfo: text,
}) {}

export class FlyItemXmlTableData extends table('FlyItemXmlTableData', {
  /** Item type. */
  type: number,
  /** Count. */
  num: number,
  /**
   * Name of the configuration entry that holds the flight's timeline, whose entries carry time, offsetX,
   * offsetY and round.
   */
  xmlName: text,
  /** Sound played when the flight starts; 0 for none. */
  soundID: number,
}) {}

export class ItemBagTableData extends table('ItemBagTableData', {
  id: number,
  maxNum: number,
  maxStackNum: number,
  info: text,
}) {}

export class ItemBoxSeasonTableData extends table('ItemBoxSeasonTableData', {
  /** Item id of the chest. */
  boxID: number,
  seasonID: number,
  /** Drop id used when the player owns every conditionDropItem in at least its number; 0 for none. */
  successDropID: number,
  /** Drop id used otherwise; 0 for none. */
  failedDropID: number,
  conditionDropItem: drops,
  successShow: number,
  successUrl: text,
  failedShow: number,
  failedUrl: text,
}) {}

/** By item id of a choose box, an item of type 8. */
export class ItemChooseBoxTableData extends table('ItemChooseBoxTableData', {
  id: key,
  /**
   * Set, the box opens at once without a choice and its panel shows every entry's rate; clear, the player
   * first sees the entries and chooses.
   */
  autoChoose: flag,
  /** The entries of the box in display order. */
  boxInfo: list(StructChooseBoxItem),
  /** How many entries the player chooses; filled into desc. */
  chooseNum: number,
  /**
   * 1: entries whose item the player does not own are marked and shown with rate 0, and the rate of each
   * owned entry is recomputed as its dropWeight over the sum of the weights of the owned entries, in
   * percent, rounded down to one decimal; the entries are then re-sorted for display.
   */
  condType: number,
  /** Required when condType is 1: the automatic opening stops with an error log when it is empty. */
  condCompensate: drops,
  /**
   * The shown rate of each boxInfo entry in the same order; a text whose fraction is zero or absent shows
   * as a whole number, any other as a number with one decimal; an empty text shows 0.
   */
  rate: texts,
  /** Title image of the box. */
  nameUrl: text,
  /** Items listed as not obtainable from the box. */
  disableItems: drops,
  showInfo: number,
  /** Hides the title. */
  hideIcon: flag,
  /** Key of a text with one placeholder for chooseNum. */
  desc: word,
}) {}

/** By item id of a dust material. */
export class ItemDustSynthesisClientTableData extends table('ItemDustSynthesisClientTableData', {
  id: key,
  isSynthe: flag,
  synID: ints,
  /**
   * Exchange group whose first exchange makes missing dust automatically when a legend gem is upgraded;
   * 0: no automatic making, the choice is hidden.
   */
  exchangeGroupID: number,
}) {}

export class ItemEffectTableData extends table('ItemEffectTableData', {
  id: key,
  /** 1: a drop effect. */
  effectType: number,
  /** 3: the courage medal. */
  effectDropType: number,
  effectDropID: number,
  /** For effectType 1 on effectDropType 3 a count n counts as n + n × effectDropMul. */
  effectDropMul: number,
}) {}

export class ItemQualityColorTableData extends table('ItemQualityColorTableData', {
  id: number,
  quality: number,
  colorString: text,
  colorR: number,
  colorG: number,
  colorB: number,
  TransformQualityIcon: text,
  itemIconBack: text,
  itemIconFront: text,
  itemIconFront1: text,
  itemIconFront2: text,
  itemIconFront3: text,
  itemIconFront4: text,
  heroIconBack: text,
  heroIconFront: text,
  pieceIconBack: text,
  heroAvataBg1: text,
  heroAvataBg2: text,
  qualityColorBox: text,
}) {}

export class ItemTableData extends table('ItemTableData', {
  id: key,
  name_word: word,
  /**
   * Item type: the item factory makes 2 a hero, 12 a hero skin, 14 a weapon, 16 a companion, 17 a hero
   * equipment piece, 19 a rune stone and every other type a plain item; the panels treat 3 as a chest, 4
   * as a head, 5 as a head frame, 8 as a choose box, 9 as a rune, 11 as a chat bubble and 13 as a fashion
   * piece.
   */
  type: number,
  quality: number,
  level: number,
  /**
   * Bag type; the chest list reads the items of bag 3, the search for time-limited effect items those of
   * bag 9.
   */
  bag: number,
  canStacking: flag,
  canNewStack: flag,
  maxNum: number,
  maxNumCompensate: drops,
  maxMail: flag,
  isExpiry: flag,
  expiryType: number,
  /** Seconds of validity; the validity text shows it as whole days, rounded down. */
  expiryTime: number,
  clearCompensationNum: drops,
  clearCompensationMailId: number,
  groupVec: ints,
  icon: text,
  icon_small: text,
  info_word: word,
  info_ps: text,
  halfBodyImage: text,
  showType: number,
  bigBodyImage: text,
  /** Key of where the item comes from. */
  source_word: word,
  desc_word: word,
  /** A hero's icon once its level reaches the last super-skill step. */
  superAwakenIcon: text,
  superAwakenIconSmall: text,
}) {}

/** By virtual item id. */
export class VirtualItemTableData extends table('VirtualItemTableData', {
  id: key,
  name_word: word,
  name: text,
  icon: text,
  icon_small: text,
  info: text,
}) {}

/** By item id of a chest. */
export class ItemBoxTableData extends table('ItemBoxTableData', {
  id: key,
  dropID: number,
  isSeasonDrop: number,
  boxType: number,
  auto: flag,
  openBoneID: number,
  jumpBoneID: number,
  showHeroBoneID1: number,
  showHeroBoneID2: number,
  showHeroBoneID3: number,
  nameUrl: text,
  /** Seconds until it opens in a slot of the home page, and the animation by which it falls into one. */
  unlockTime: number,
  dropBoneID: number,
}) {}

/** By item id of a weapon. */
export class ItemRoguelikeWeaponTableData extends table('ItemRoguelikeWeaponTableData', {
  id: key,
  equipJob: number,
  quality: number,
  info: word,
  detail: word,
}) {}
