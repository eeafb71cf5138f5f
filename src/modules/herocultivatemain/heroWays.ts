import { onDemand } from '@/common/subloading/onDemand'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

/** How the player came to a hero's page. */
export const HeroEntry = { own: 0, preview: 2, otherPlayer: 5 } as const

export const withHeroPage = onDemand(() => import('./HeroCultivateMainControl'))
export const withLevelUp = onDemand(() => import('./herolvup/HeroCultivateLvUpControl'))
export const withSkinPage = onDemand(() => import('./heroskin/HeroSkinPageControl'))
const withInfo = onDemand(() => import('./herocultivateinfo/HeroCultivateInfoControl'))
const withResolve = onDemand(() => import('./heroskin/HeroSkinResolveControl'))

/** Another player's hero is shown with the level and `m_heroSkinGroupId` that its record was given. */
export const openHeroInfo = (hero: VOItemHero, entry: number): void =>
  withInfo(({ HeroCultivateInfoControl }) => HeroCultivateInfoControl.getInstance().openScene(hero, entry))

export const openSkinResolve = (): void =>
  withResolve(({ HeroSkinResolveControl }) => HeroSkinResolveControl.getInstance().scene.showScene())
