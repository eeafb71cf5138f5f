import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import type { PTCL_T_HeroIndexData } from '@/modules/protocol/records'

export type FightingHero = Pick<PTCL_T_HeroIndexData, 'heroID' | 'heroLevel'> & Partial<PTCL_T_HeroIndexData>

/** What the way into a battle asks of the modes. Each puts itself here. */
export const matchHooks = {
  /** By show type: what a mode sends along with its request. `matchKinds` adds what the role knows. */
  params: {} as Record<number, (() => number[]) | undefined>,
  /** By show type: who fights, where that isn't the chosen line-up. */
  heroes: {} as Record<number, (() => readonly FightingHero[] | undefined) | undefined>,
  /** By fight type: what a mode adds to the setup of its battle. */
  setup: {} as Record<number, (() => Partial<BattleSetup>) | undefined>,
}
