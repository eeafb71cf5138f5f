/*
 * Passes requests for the custom advert to the host and keeps whether one is there, as the host
 * last told.
 */
import { single } from '@/utils/single'
import { askHost, showStillAd } from './hostAds'

export class CustomAdControl {
  static readonly getInstance = single(() => new CustomAdControl())

  m_customAdEnable = false
  created = false

  loadCustomAd(): void {
    if (!this.created) askHost('loadCustomAd')
    // Never set back here, so later calls don't ask the host again.
    this.created = true
  }

  showCustomAd(): void {
    showStillAd('showCustomAd')
  }

  hideCustomAd(): void {
    askHost('hideCustomAd')
  }

  /** The host has loaded or closed it. */
  onCustomAdLoad(isEnabled: boolean): void {
    this.m_customAdEnable = isEnabled
  }
}
