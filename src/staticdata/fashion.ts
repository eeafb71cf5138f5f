import { drops, StructAttribute, StructCompanionDropCond, StructFashionSlot } from './cells'
import { flag, ints, key, list, number, text, word } from './columns'
import { table } from './table'

// How players present themselves, and their companions.

export class FashionShowAvatarSlotTableData extends table('FashionShowAvatarSlotTableData', {
  slotName: text,
  slotTexture: text,
}) {}

/** By position id of the fashion show. */
export class FashionShowPositionTableData extends table('FashionShowPositionTableData', {
  id: key,
  condMaxScore: number,
  condCharm: number,
  condLevel: number,
  /** Icon of an empty position in the wardrobe. */
  typeIconUrl: text,
  name: text,
  /** Icon of the position in the preview. */
  infoTypeIconUrl: text,
}) {}

/** By item id of a chat bubble, an item of type 11. */
export class ItemClientChatBubble extends table('ItemClientChatBubble', {
  id: key,
  unlock_conditions: text,
  /** Index of the bubble's look. */
  controller: number,
  /** 1: the bubble is left out of the list of bubbles the player does not own. */
  shield: number,
}) {}

/** By drop scene id. */
export class ItemCompanionDropSceneTableData extends table('ItemCompanionDropSceneTableData', {
  id: key,
  /** The first entry names the companion shown as a possible drop; a row without entries shows none. */
  cond: list(StructCompanionDropCond),
  word: text,
  info_ps: text,
}) {}

export class ItemCompanionLevelUpTableData extends table('ItemCompanionLevelUpTableData', {
  companionId: number,
  level: number,
  /** Materials needed for the next level; 0 at the highest level. */
  stuffNum: number,
  /** The first entry is the upgrade cost. */
  cost: drops,
  carryPrize: drops,
  explorePrize: ints,
  carryInfo: word,
  exploreInfo: word,
  show: flag,
}) {}

/** By exploration scene id. */
export class ItemCompanionSceneTableData extends table('ItemCompanionSceneTableData', {
  id: key,
  prize: drops,
  unitTime: number,
  /** The scene's picture. */
  sceneUrl: text,
  sceneName: text,
}) {}

/** By item id of a companion, an item of type 16. */
export class ItemCompanionTableData extends table('ItemCompanionTableData', {
  id: key,
  /** Item id of the companion's upgrade material. */
  stuffId: number,
  /** Exploration scene. */
  scene: number,
  effectId: number,
  icon: text,
  info_ps: text,
  regionInfo: text,
  /** Non-zero: the companion is left out of every lookup list. */
  hide: number,
}) {}

/** By item id of an expression. */
export class ItemExpressionTableData extends table('ItemExpressionTableData', {
  id: key,
  text: text,
  /** Animation played for the expression. */
  animationId: number,
  /** Sound played with it. */
  soundId: number,
}) {}

export class ItemFashionLevelTableData extends table('ItemFashionLevelTableData', {
  fashionID: number,
  fashionLevel: number,
  cost: drops,
  prize: drops,
  allAttr: list(StructAttribute),
  /** Charm the piece gives at this level. */
  charm: number,
}) {}

export class ItemFashionSuitTableData extends table('ItemFashionSuitTableData', {
  id: number,
  suitName: word,
  order: number,
}) {}

/** By item id of a fashion piece, an item of type 13. */
export class ItemFashionTableData extends table('ItemFashionTableData', {
  id: key,
  /**
   * Fashion show position the piece is worn on; the wardrobe shows one piece per position and filters its
   * list by it.
   */
  position: number,
  suit: number,
  slot: list(StructFashionSlot),
  hide: flag,
  /** Icon of the piece's position type. */
  type_url: text,
}) {}

/** By item id of a head frame, an item of type 5. */
export class ItemHeadFrameTableData extends table('ItemHeadFrameTableData', {
  id: key,
  /** The frame's bonus; the item info shows the first entry's value divided by 100 as a percentage. */
  allAttr: list(StructAttribute),
  text: text,
  sort: number,
  hide: flag,
}) {}

/** By item id of a head, an item of type 4. */
export class ItemHeadTableData extends table('ItemHeadTableData', {
  id: key,
  /** The head's bonus, shown like the frame's. */
  allAttr: list(StructAttribute),
  text: text,
  sort: number,
  hide: flag,
  tag: text,
}) {}
