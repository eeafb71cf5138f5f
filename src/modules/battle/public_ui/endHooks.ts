import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import type { MonthCardPrivilegeTableData } from '@/staticdata/shop'

export interface ThemeBox {
  /** What the player was given: less than the battle is worth when the medals ran out. */
  medalsWon(balance: PTCL_S_Role_FightBalance): number
  /** What the battle is worth to a side that won or lost. */
  getThemeMedalNumToFight(won: boolean, balance: PTCL_S_Role_FightBalance): number
  /** The player has seen the medals: they count towards the box now. */
  applyMedals(count: number): void
}

/**
 * What the end of a battle has to know of other features. Each puts its answers here when it plugs itself in; until
 * then the screens leave its part out.
 */
export const endHooks = {
  themeBox: undefined as ThemeBox | undefined,
  /** Slots for chests that open with time. Only a full rack is worth a word. */
  freeBoxSlots: (): number => Number.POSITIVE_INFINITY,
  /** What festivals add to the battle's rewards. */
  carnivalPrize: (_balance: PTCL_S_Role_FightBalance): VOItemBase[] => [],
  /** The privileges of the ordinary month card, while the player has it. */
  monthCard: (): MonthCardPrivilegeTableData | undefined => undefined,
}
