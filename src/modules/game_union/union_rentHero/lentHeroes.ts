import { escapeMarkup } from '@/engine/escapeMarkup'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { PTCL_T_HeroAttrData } from '@/modules/protocol/sociaty'

/** In the skin that its owner has given it; nothing for a hero that this client doesn't know yet. */
export const heroOf = ({ heroID, heroLevel, heroSkinGroupID }: PTCL_T_HeroAttrData): VOItemHero | undefined =>
  VOItemFactory.createHero(heroID, heroLevel, heroSkinGroupID)

export const quoted = (name: string): string => `"${escapeMarkup(name)}"`

export const askFirst = (question: string, answer: 'answer_borrow' | 'answer_lend', then: () => void): void =>
  CommonTipsControl.getInstance().openCommonTipsView(
    TypeCommonTips.Common_Tips_type_4,
    question,
    then,
    0,
    true,
    answer,
  )
