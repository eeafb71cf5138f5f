import type { HeroSetup } from '@/modules/battle/base/BattleSetup'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

const setupOf = (hero: VOItemHero): HeroSetup => ({
  heroID: hero.id,
  level: hero.serverData.level,
  skinGroupID: hero.m_heroSkinGroupId,
})

/** Whom the player will most likely take into the next battle. */
export const ownHeroes = (): HeroSetup[] => VOItemControl.getInstance().getDefaultHeros().map(setupOf)

/** With those that the first lesson lends. */
export const lessonHeroes = (): HeroSetup[] => [
  ...ownHeroes(),
  ...VOItemControl.getInstance().getHerosExtByCamp().map(setupOf),
]
