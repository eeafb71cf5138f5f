/*
 * Opens the track and the pass dialogs, whose modules are imported on demand. The store is
 * imported at once, since its state decides which dialog suits the player.
 */
import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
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

const withThemeBox = onDemand(() => import('./ThemeBoxControl'))

export const openThemeBox = (): void =>
  withThemeBox(({ ThemeBoxControl }) => ThemeBoxControl.getInstance().openScene(false))

/** With the passes over it. */
export const openThemeBoxForPasses = (): void =>
  withThemeBox(({ ThemeBoxControl }) => ThemeBoxControl.getInstance().openScene(true))

/** Unless the player has all that there is. */
export function openThemePasses(): void {
  const store = VoThemeBoxControl.getInstance()
  store.markOffered()
  // This has to come first: on a track without super levels the plain pass is already everything,
  // and its owner would otherwise reach `openPass` again.
  if (store.hasAllPasses) hint('themebox_already_recharge')
  else if (store.m_hasSuperVIP) openPasses()
  else openPass()
}
