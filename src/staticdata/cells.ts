import { cell, Unread } from './cell'
import { list, number, real, text, word } from './columns'

/** dropType 1 is an item of ItemTableData. */
export class DropItem extends cell({ dropType: number, dropID: number, dropNum: number }) {}

/** Rewards, costs or things shown, one a line. */
export const drops = list(DropItem)

/** value is in hundredths. */
export class StructAttribute extends cell({ type: number, value: number }) {}

/** The parameter counts only when all three are numbers; otherwise its users take 0. */
export class StructSkillParam extends cell({ paramMult: real, paramAbs: real, paramAttribute: number }) {}

export class StructPoint extends cell({ x: number, y: number }) {}

export class StructOffset extends cell({ x: number, y: number }) {}

/** Every field after directionMode is an animation id. */
export class StructRoleDirection extends cell({
  directionMode: number,
  left: number,
  right: number,
  up: number,
  down: number,
  right_up_circle_1: number,
  right_up_circle_2: number,
  right_up_circle_3: number,
  right_up_circle_4: number,
  right_up_circle_5: number,
  right_up_circle_6: number,
  right_down_circle_1: number,
  right_down_circle_2: number,
  right_down_circle_3: number,
  right_down_circle_4: number,
  right_down_circle_5: number,
  right_down_circle_6: number,
}) {}

export class HeroCardGroupID extends cell({
  heroID_1: number,
  heroID_2: number,
  heroID_3: number,
  heroID_4: number,
  heroID_5: number,
}) {}

export class BossRewardOrderHeroGroup extends cell({
  heroID: number,
  heroLevel: number,
  heroSkinGroupID: number,
}) {}

/**
 * heroTableID is a row of BossRewardOrderHeroTableData; lockLevel is the level that the captain must reach
 * for it.
 */
export class StructRewardOrderUnlockHero extends cell({ heroTableID: number, lockLevel: number }) {}

export class StructThemeBoxRewardItem extends cell({
  dropType: number,
  dropID: number,
  dropNum: number,
  showLabel: number,
}) {}

export class StructChooseBoxItem extends cell({
  dropType: number,
  dropID: number,
  dropNum: number,
  dropWeight: number,
}) {}

/** type 1 is an item, any other value a hero. */
export class StructDropShow extends cell({ type: number, itemId: number }) {}

export class StructDropPreview extends cell({ heroID: number }) {}

export class StructHeroSkill extends cell({ skillID: number, skillLevel: number }) {}

export class StructHitEffect extends cell({ efftctType: number, rate: number, param: number }) {}

export class StructUpstepAttr extends cell({ type: number, value: number }) {}

export class StructUpgradeDemand extends cell({ itemID: number, itemLevel: number }) {}

export class DanBoxDefault extends cell({
  default_sign_1: text,
  default_sign_2: text,
  default_sign_3: text,
  default_headID: number,
  default_headFrameID: number,
}) {}

export class StructCompanionDropCond extends cell({ companionId: number, cond: number }) {}

export class StructWeaponSkill extends cell({ triggerLevel: number, skillID: number }) {}

export class StructSyntheticValue extends cell({ info_value: text }) {}

export class StructHelperLevelUpCondition extends cell({
  jobID: number,
  mixLevelTatol: number,
  levelUpLimit: number,
}) {}

export class StructHelperMixCondition extends cell({ jobID: number, heroTatol: number, mixLimit: number }) {}

/** Milliseconds. */
export class StructDelayRange extends cell({ min: number, max: number }) {}

export class StructBuffAnimation extends cell({ id: number, zOrder: number }) {}

/** attributeType 0, or not a number as from an empty cell, means no limit. */
export class StructAttributeLimit extends cell({ attributeType: number, limitType: number, limit: real }) {}

/** hp is a share of the summoner's hit points. */
export class StructSummonMonster extends cell({ id: number, sp: number, hp: real }) {}

export class CampaignLevel extends cell({
  lv: number,
  lvTitle: text,
  needAbility: number,
  minAbility: number,
  costPower: number,
  dropId: number,
  dropIdFirst: number,
  isBoss: number,
  challenge: number,
  pveDataId: number,
}) {}

export class StructMythicKeyTask extends cell({ num: number, taskName: word, monsterType: number }) {}

/** The kills, counted from the battle's start, at which a boss may be summoned. */
export class StructMythicBattleTask extends cell({ num: number }) {}

/** time is in seconds from the start of the battle. */
export class StructSceneSkill extends cell({ skillID: number, time: number }) {}

export class StructInfoTip extends cell({ icon: text, title: word, desc: word }) {}

export class StructGameRollBone extends cell({ boneID: number }) {}

/** endDay 0 means up to the end of the activity. */
export class StructActivityDayTask extends cell({ taskID: number, beginDay: number, endDay: number }) {}

export class ActivityRechargeRondomChoosePrize extends cell({
  dropType: number,
  dropID: number,
  dropNum: number,
  rewardNum: number,
  weight: number,
}) {}

export class StructDayRange extends cell({ beginDay: number, endDay: number }) {}

export class ActivityWishingPoolPrize extends cell({
  type: number,
  dropType: number,
  dropID: number,
  dropNum: number,
  prizeNum: number,
  weight: number,
}) {}

export class StructLayerDrawLayerInfo extends cell({ groupID: number, prizeIPoolD: number }) {}

export class StructLayerRewardItem extends cell({
  dropType: number,
  dropID: number,
  dropNum: number,
  pieceNum: number,
}) {}

export class StructGroupMatchTaskGroup extends cell({ taskGroup: number }) {}

export class StructFlagAttribute extends cell({ type: number, value: real }) {}

export class StructAnniversaryActivityClient extends cell({ activityClientID: number }) {}

export class StructDrawPool extends cell({ num: number, poolType: number }) {}

export class StructShareImage extends cell({ shareIconUrl: text, shareTitle: word }) {}

export class StructQQNewYearCashPrize extends cell({ dropType: number, dropID: number, dropNum: number }) {}

export class StructDamageRect extends cell({ width: number, height: number }) {}

/** An isLoop that is not 0 plays the effect in a loop. */
export class StructInitEffect extends cell({
  id: number,
  isLoop: number,
  layerIndex: number,
  zOrder: number,
}) {}

export class StructInitBuff extends cell({ id: number, receiverType: number, auraType: number }) {}

export class StructInitBullet extends cell({ id: number }) {}

export class StructInitTrap extends cell({ id: number, trapPlaceType: number }) {}

export class StructClientBasisData extends cell({
  type: number,
  mainType: number,
  info: number,
  value: number,
}) {}

export class StructAwakenSkill extends cell({ heroLevel: number, skillLevel: number, skillInfo: word }) {}

export class StructPveFunction extends cell({ id: number }) {}

// Records whose text nobody looks into yet. Whoever needs their fields declares them here.

export class StructCostItem extends Unread {}
export class StructRewardOrderRune extends Unread {}
export class StructRewardOrderFinalRune extends Unread {}
export class StructLinkAttr extends Unread {}
export class StructLinkAttrLevel extends Unread {}
export class StructBoundaryAttr extends Unread {}
export class StructSuitProperty extends Unread {}
export class StructSuitPropertyNow extends Unread {}
export class StructGemstoneValue extends Unread {}
export class StructFashionSlot extends Unread {}
export class StructRuneAttrItem extends Unread {}
export class StructEmojiCondition extends Unread {}
export class StructAIEmojiType extends Unread {}
export class StructHurtTime extends Unread {}
export class StructGameRollBuffStart extends Unread {}
export class StructRandShopInfo extends Unread {}
/** One line per prize slot. Its text is the slot's weight, which only the server reads. */
export class StructBattlePassRaffleInfo extends Unread {}
export class StructGroupMatchRoomGear extends Unread {}
export class StructChampionshipDivisionScore extends Unread {}
export class StructBargainWeight extends Unread {}
export class StructRandRechargeRefreshTime extends Unread {}
export class StructRandRechargeCondition extends Unread {}
