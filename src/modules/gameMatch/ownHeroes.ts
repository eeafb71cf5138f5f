import type { HeroSetup } from '@/modules/battle/base/BattleSetup'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'

/** Whom the player will most likely take into the next battle. */
export const ownHeroes = (): HeroSetup[] =>
  VOItemControl.getInstance()
    .getDefaultHeros()
    .map(hero => ({ heroID: hero.id, level: hero.serverData.level, skinGroupID: hero.m_heroSkinGroupId }))
