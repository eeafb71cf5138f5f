import type { WordKey } from '@/globals/words'
import { MeControl } from '@/modules/me_data/MeControl'
import { VERSUS_WITH_MEDALS } from '@/modules/themebox/vos/themeRules'
import { FIGHT_RULES } from '../../base/fightTypes'

/** What whoever fights on to a defeat has, and whoever gives up doesn't. */
export function priceOfGivingUp(fightType: number): WordKey[] {
  const { mode, paysToTheEnd } = FIGHT_RULES[fightType] ?? {}
  const losesMedals = VERSUS_WITH_MEDALS.includes(fightType) && MeControl.getInstance().ThemeMedalNum > 0
  return [
    ...(paysToTheEnd ? ['pve_battle_giveUp_unpaid' as const] : []),
    ...(!paysToTheEnd && losesMedals ? ['pve_battle_giveUp_medals' as const] : []),
    ...(mode === 'versus' ? ['pve_battle_giveUp_uncounted' as const] : []),
  ]
}
