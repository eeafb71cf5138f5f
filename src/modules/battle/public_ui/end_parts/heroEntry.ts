import { word } from '@/globals/word'
import type { UI_ItemPvpEndDiceInfo } from '@/guicode/viewuicode/game_pve'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { PTCL_T_FightBalance_Role } from '@/modules/protocol/fight'
import type { PTCL_T_Match_RoleHero } from '@/modules/protocol/match'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { qualityOf } from '@/modules/utils/items'
import { UIKitUtils } from '@/utils/UIKitUtils'
import { damageOf, sharesOf } from '../panel_pve_hurtSummary/damageShares'

type Look = Pick<PTCL_T_Match_RoleHero, 'heroID' | 'heroLevel' | 'heroSkinGroupID'>

/** "" for a hero that the tables lack. */
function iconOf({ heroID, heroLevel, heroSkinGroupID }: Look): string {
  const hero = VOItemFactory.createHero(heroID, heroLevel)
  if (!hero) return ''
  const icon = hero.getIconInSkin(heroSkinGroupID)
  VOItemFactory.voItemToPool(hero)
  return icon
}

/** A hero as it looks in a player's deck. */
export function heroIconOf(role: PTCL_T_Role_Abstract, heroID: number): string {
  const own = role.heros.values.find(hero => hero.heroID === heroID)
  return iconOf(own ?? { heroID, heroLevel: 1, heroSkinGroupID: 0 })
}

/** Whoever dealt most damage for a player; "" where nobody did. */
export function bestHeroOf(side: PTCL_T_FightBalance_Role): string {
  const [best] = sharesOf(damageOf(side, side.roleAbstract).heroes)
  return best?.percent ? heroIconOf(side.roleAbstract, best.heroID) : ''
}

/** One hero of a deck. Some modes are fought without equipment. */
export function showHeroEntry(
  entry: UI_ItemPvpEndDiceInfo,
  hero: PTCL_T_Match_RoleHero,
  withEquipment = true,
): void {
  entry.m_loader_icon.url = iconOf(hero)
  UIKitUtils.selectedIndexByControl(entry.c_quality, qualityOf(hero.heroID))
  const level = word('common_level', hero.heroLevel)
  for (const text of [
    entry.m_txt_lv_white,
    entry.m_txt_lv_blue,
    entry.m_txt_lv_purple,
    entry.m_txt_lv_orange,
  ])
    text.text = level
  const equipment = withEquipment ? hero.itemHeroAttrLevelUpInfo.values[0] : undefined
  entry.c_show_equipment.pageIf('equipment level shown', equipment)
  entry.m_txt_equipment_lv.text = equipment?.level ?? ''
}
