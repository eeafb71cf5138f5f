import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ItemEffectTableDataUtils } from '@/modules/utils/items'
import { FightType } from '../../base/fightTypes'

// Some battles' prizes hold their medals themselves. They are told without what the player's card adds.

const WITH_OWN_MEDALS: readonly number[] = [FightType.unionWarBoss, FightType.bountyBoss]

export const holdsMedals = (fightType: number): boolean => WITH_OWN_MEDALS.includes(fightType)

export const withCard = (medals: number): number =>
  ItemEffectTableDataUtils.getItemDataByTimeLimit() ? 2 * medals : medals

/** As it was paid. */
export const paidPrize = (fightType: number, prize: readonly Drop[]): Drop[] =>
  prize.map(drop =>
    holdsMedals(fightType) && drop.dropType === DropType.themeMedals
      ? { ...drop, dropNum: withCard(drop.dropNum) }
      : drop,
  )

/** As it is promised before a battle. Medals that lead nowhere are no prize. */
export const promisedPrize = (fightType: number, prize: readonly Drop[]): Drop[] =>
  paidPrize(fightType, prize).filter(
    ({ dropType }) => dropType !== DropType.themeMedals || VoThemeBoxControl.getInstance().leadsOn,
  )
