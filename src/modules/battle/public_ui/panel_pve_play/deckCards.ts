import type { UI_ItemPVPMyDiceInfo, UI_ItemPVPOtherDiceInfo } from '@/guicode/viewuicode/game_pve'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { qualityOf } from '@/modules/utils/items'
import { ItemTableData } from '@/staticdata/items'
import { canGrow } from '../../base/actions/levelUp'
import { EffectType } from '../../base/skilleffect/effectTypes'
import { DEFAULT_SKIN_GROUP, type VOBattleHero } from '../../base/vos/VOBattleHero'

/** The effect types whose skills fill a gauge on the card. */
const TIMED_SKILLS = [EffectType.cardGauge, EffectType.levelUpGauge]

/** The hero as its owner has it: in its skin, or in its own look and perhaps awakened. */
export function pictureOf({ heroID, m_skinGroupID, heroTrainLevel, voItemHero }: VOBattleHero): string {
  const item = ItemTableData.getData(heroID)
  const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(heroID, m_skinGroupID)
  const skin = group && ItemTableData.getData(group.heroPermanentSkinID || (group.heroSkinID[0] ?? 0))
  const lastStep = voItemHero.heroData.superSkillStep.at(-1)
  const isAwakened = m_skinGroupID === DEFAULT_SKIN_GROUP && lastStep && heroTrainLevel >= lastStep.heroLevel
  return (isAwakened && item?.superAwakenIcon) || skin?.icon || item?.icon || ''
}

export const isAtMax = (hero: VOBattleHero): boolean => !hero.sp_cost || hero.level >= hero.levelMax

/** What stays the same for a whole round. */
export function fillCard(card: UI_ItemPVPMyDiceInfo, hero: VOBattleHero): void {
  card.name = `deck_${hero.heroID}`
  card.data = hero
  card.m_loader_bg.url = pictureOf(hero)
  card.c_quality.selectedIndex = qualityOf(hero.heroID)
  card.m_iconFunction.c_fuctionID.selectedIndex = hero.heroIconFunctionID
  for (const gauge of [card.m_item_gundam, card.m_item_mixLevel]) {
    gauge.c_skinGroupID.selectedPage = hero.m_skinGroupID
    // A gauge shows when its skill first tells a time.
    gauge.visible = false
  }
}

/** What follows level and energy. It runs at every change of energy, so it makes nothing new. */
export function refreshCard(card: UI_ItemPVPMyDiceInfo, hero: VOBattleHero, sp: number): void {
  const cost = hero.sp_cost
  const isMax = isAtMax(hero)
  card.m_text_sp.text = cost
  card.c_level.selectedIndex = hero.level - 1
  card.c_isMax.pageIf('highest level', isMax)
  card.c_canLevelUp.pageIf('can be levelled', isMax || sp >= cost)
  card.c_onBoard.pageIf('on the board', canGrow(hero))
  card.c_haveWeaponSkill.pageIf('weapon skill', sp >= cost && hero.voHeroWeapon.skillMap.has(hero.level + 1))
  card.c_isHasSkill.pageIf(
    'timed skill',
    TIMED_SKILLS.some(hero.skillEffectMapGroup.has, hero.skillEffectMapGroup),
  )
}

/** A card that has gained a level since it was last drawn jumps. */
export function fillOtherCard(card: UI_ItemPVPOtherDiceInfo, hero: VOBattleHero): void {
  if (card.data === hero && hero.level > card.m_text_level.text) card.t_levelUp.play()
  card.data = hero
  card.m_loader_bg.url = pictureOf(hero)
  card.m_text_level.text = hero.level
  card.c_quality.selectedIndex = qualityOf(hero.heroID)
}
