import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { HomeTab } from '@/modules/home/homeTabs'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { go } from '@/modules/utils/go'

/** How the player came to a hero's page. */
export const HeroEntry = { own: 0, preview: 2, otherPlayer: 5 } as const

export const withHeroPage = onDemand(() => import('./HeroCultivateMainControl'))
export const withSkinPage = onDemand(() => import('./heroskin/HeroSkinPageControl'))
export const withInfo = onDemand(() => import('./herocultivateinfo/HeroCultivateInfoControl'))
const openIdeas = panelOnDemand(() => import('./HeroCardGroupControl'), 'HeroCardGroupControl')

/** Another player's hero is shown with the level and `m_heroSkinGroupId` that its record was given. */
export const openHeroInfo = (hero: VOItemHero, entry: number): void =>
  withInfo(({ HeroCultivateInfoControl }) => HeroCultivateInfoControl.getInstance().openScene(hero, entry))

export const openSkinResolve = panelOnDemand(
  () => import('./heroskin/HeroSkinResolveControl'),
  'HeroSkinResolveControl',
)

/** The heroes' tab, with ideas for teams over it. */
export const openTeamIdeas = (): void => go.homeTab(HomeTab.heroes, openIdeas)
