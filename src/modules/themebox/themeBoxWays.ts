import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { VoThemeBoxControl } from './vos/VoThemeBoxControl'

const openPass = panelOnDemand(
  () => import('./panel_themeboxbuyvip/ThemeBoxBuyVipControl'),
  'ThemeBoxBuyVipControl',
)
const openPasses = panelOnDemand(
  () => import('./panel_themeboxbuyvip/ThemeBoxBuyNewVipControl'),
  'ThemeBoxBuyNewVipControl',
)

export const openThemeBox = panelOnDemand(() => import('./ThemeBoxControl'), 'ThemeBoxControl')

/** Unless the player has all that there is. */
export function openThemePasses(): void {
  const store = VoThemeBoxControl.getInstance()
  store.markOffered()
  if (store.hasAllPasses) hint('themebox_already_recharge')
  else if (store.m_hasSuperVIP) openPasses()
  else openPass()
}
