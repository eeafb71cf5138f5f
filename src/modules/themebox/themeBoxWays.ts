import { onDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { VoThemeBoxControl } from './vos/VoThemeBoxControl'

const withTrack = onDemand(() => import('./ThemeBoxControl'))
const withPass = onDemand(() => import('./panel_themeboxbuyvip/ThemeBoxBuyVipControl'))
const withPasses = onDemand(() => import('./panel_themeboxbuyvip/ThemeBoxBuyNewVipControl'))

export const openThemeBox = (): void =>
  withTrack(({ ThemeBoxControl }) => ThemeBoxControl.getInstance().scene.showScene())

/** Unless the player has all that there is. */
export function openThemePasses(): void {
  const store = VoThemeBoxControl.getInstance()
  store.markOffered()
  if (store.hasAllPasses) hint('themebox_already_recharge')
  else if (store.m_hasSuperVIP)
    withPasses(({ ThemeBoxBuyNewVipControl }) => ThemeBoxBuyNewVipControl.getInstance().scene.showScene())
  else withPass(({ ThemeBoxBuyVipControl }) => ThemeBoxBuyVipControl.getInstance().scene.showScene())
}
