import { drops, StructAttribute, StructHitEffect, StructRoleDirection, StructSkillParam } from './cells'
import { flag, ints, key, list, number, one, real, text, texts, word } from './columns'
import { table } from './table'

// Skins, avatars, animations, map looks.

/** By animation id. */
export class CSVAnimationData extends table('CSVAnimationData', {
  id: key,
  name: text,
  /** Asset type of the animation's files. */
  assetType: number,
  /** The animation's name inside its atlas description. */
  animationName: text,
  /** The atlas description file. */
  animationXml: text,
  /** The texture loaded with a battle. */
  animationTexture: text,
  anchorX: real,
  anchorY: real,
  loop: number,
}) {}

export class CSVBattleBoneSkinTableData extends table('CSVBattleBoneSkinTableData', {
  heroID: number,
  heroSkinGroupID: number,
  /** Skeleton animation id of the default look. */
  boneID: number,
  /**
   * Skeleton animation id used instead while the hero wears this skin group; skin group 1 never replaces.
   */
  nowBoneID: number,
}) {}

/** By avatar id. */
export class CSVHeroAvataTableData extends table('CSVHeroAvataTableData', {
  id: key,
  animationIdBuilding: one(StructRoleDirection),
  animationIdIdle: one(StructRoleDirection),
  animationIdAttackEndIdle: one(StructRoleDirection),
  animationIdAttack: one(StructRoleDirection),
  animationIdSkill: one(StructRoleDirection),
  image: text,
  flagX: number,
  flagY: number,
}) {}

/** By live item id. */
export class CSVLiveItemTableData extends table('CSVLiveItemTableData', {
  id: key,
  name: text,
  type: number,
  /**
   * Skeleton animation id of the decoration; a row whose animation id has no skeleton row places nothing.
   */
  boneID: number,
  touchBoneID: number,
  hitEffectVec: list(StructHitEffect),
  /**
   * 0: placed for both sides; otherwise placed only when the local player's home or away identity equals
   * it.
   */
  addType: number,
  minScore: number,
  /**
   * When above 0 and campId is 1 or 2: placed only when that camp's player has a highest score, or for a
   * robot its score, from minScore to maxScore.
   */
  maxScore: number,
  campId: number,
}) {}

/** By map skin id. */
export class CSVMapSkinTableData extends table('CSVMapSkinTableData', {
  id: key,
  name: text,
  attributeVec: list(StructAttribute),
  /** Skin of the upper board; in versus and guide battles it comes from the opponent's map skin. */
  map_up: text,
  /**
   * Skin of the lower board, from the local player's map skin; the roguelike mode uses it for both
   * boards.
   */
  map_down: text,
  /** Skin of the whole map in cooperation battles. */
  map_all: text,
  /** Used instead of map_all in fight types 17 and 20. */
  map_hunting_all: text,
  /** Used in fight type 22, one per key map number, the first line for number 1. */
  map_mythic_all: texts,
  /** Live item id of the upper board. */
  liveitem_up: number,
  /** Live item id of the lower board. */
  liveitem_down: number,
}) {}

export class EvolutionHandbookTableData extends table('EvolutionHandbookTableData', {
  id: number,
  icon: text,
  title: word,
  details: word,
  taskID: number,
}) {}

export class ItemHeroSkinDecomposeTableData extends table('ItemHeroSkinDecomposeTableData', {
  heroID: number,
  heroSkinGroup: number,
  decomposeTime: number,
  prize: drops,
}) {}

export class ItemHeroSkinGroupTableData extends table('ItemHeroSkinGroupTableData', {
  heroID: number,
  /** 1: the hero's default look. */
  heroSkinGroupID: number,
  /**
   * Item id of the group's permanent skin; the hero's initial skin is that of its group with isLimitSkin
   * 101.
   */
  heroPermanentSkinID: number,
  /** Skin item ids of the group. */
  heroSkinID: ints,
  /** The skin damage bonus sums the values of type 4 over the owned skin groups, divided by 100. */
  allAttr: list(StructAttribute),
  /** Extra battle attributes for every hero of the owner's side. */
  extAttribute: list(StructSkillParam),
  /** Avatar ids shown in turn on the skin page. */
  skinAvataID: ints,
  /** 101: the group of the permanent skin, left out of the list of all skin groups. */
  isLimitSkin: number,
  heroSkinImg: text,
  heroSpane: number,
  /** 0: no animation shown. */
  heroSkinAnimontion: number,
  bgImg: text,
  info_ps: text,
  info_skin: text,
  equip_word: word,
  bg_stage: text,
  heroSkinName: text,
  exchangeID: number,
  /** Extra battle attributes for the skinned hero only. */
  extAttributeSelf: list(StructSkillParam),
  extAttributeSelfWord: texts,
}) {}

/** By item id of a map skin. */
export class ItemMapSkinTableData extends table('ItemMapSkinTableData', {
  id: key,
  allAttr: list(StructAttribute),
  /** 4: the default map skin. */
  type: number,
  /** Exchange id of the skin's purchase. */
  exchangeid: number,
  rechargeid: number,
  /** A text, not a list of drops. */
  cost: text,
  iconPath: text,
  tag: text,
  word: word,
  hide: flag,
  order: number,
}) {}

export class ItemRoguelikeWeaponJobTableData extends table('ItemRoguelikeWeaponJobTableData', {
  id: number,
  /** The job's icon. */
  icon: text,
  name: word,
}) {}

/** By statue id of a score grade. */
export class StatueTableData extends table('StatueTableData', {
  id: key,
  statueUrl: text,
  statueNameUrl: text,
  statueBigNameUrl: text,
  statueBigUrl: text,
  maskUrl: text,
}) {}

/** By skeleton animation id. */
export class CSVBoneTableData extends table('CSVBoneTableData', {
  id: key,
  skUrl: text,
  /** Not 0: left out while the player has effects weakened. */
  isNotShow: number,
}) {}

/** By item id of a hero skin. */
export class ItemHeroSkinTableData extends table('ItemHeroSkinTableData', {
  heroSkinID: key,
  heroID: number,
  heroSkinGroupID: number,
}) {}
