import { escapeMarkup } from '@/engine/escapeMarkup'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import type { PTCL_T_HeroAttrData } from '@/modules/protocol/sociaty'

export function showLoanCard(card: UI_ItemHeroIcon, hero: VOItemHero): void {
  const element = hero.heroData?.professional_icon_element ?? ''
  showHeroCard(card, hero)
  card.m_loader_attr.url = element
  card.c_show_elem.pageIf('element', element)
}

/** In the skin that its owner has given it; nothing for a hero that this client doesn't know yet. */
export const heroOf = ({ heroID, heroLevel, heroSkinGroupID }: PTCL_T_HeroAttrData): VOItemHero | undefined =>
  VOItemFactory.createHero(heroID, heroLevel, heroSkinGroupID)

export const quoted = (name: string): string => `"${escapeMarkup(name)}"`

export const askFirst = (question: string, then: () => void): void =>
  CommonTipsControl.getInstance().openCommonTipsView(
    TypeCommonTips.Common_Tips_type_4,
    question,
    then,
    0,
    true,
  )
