import { panelOnDemand } from '@/common/subloading/onDemand'
import { tellPage } from '@/globals/PageGlobals'
import { BannerAdControl } from '@/modules/Advert/BannerAdControl'
import { CustomAdControl } from '@/modules/Advert/CustomAdControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { linkAppScenes } from './scenes'

const openPanel = panelOnDemand(() => import('./LinkAppControl'), 'LinkAppControl')

export function plugIn(): void {
  const banner = BannerAdControl.getInstance()
  const custom = CustomAdControl.getInstance()
  const customChanged = (isEnabled: boolean): void => custom.onCustomAdLoad(isEnabled)
  tellPage({
    onBannerAdLoad: (isEnabled: boolean) => banner.onBannerAdLoad(isEnabled),
    onBannerAdClosed: (isEnabled: boolean) => banner.onBannerAdClosed(isEnabled),
    onCustomAdLoad: customChanged,
    onCustomAdClosed: customChanged,
  })
  HomeControl.getInstance().on('EVENT_ARRIVED', banner, () => {
    banner.createBannerAd()
    custom.loadCustomAd()
  })
  PopSceneControl.getInstance().add(PopType.linkApp, {
    scene: linkAppScenes.main,
    isDue: () => banner.popCondition(),
    open: openPanel,
  })
}
