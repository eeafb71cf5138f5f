/*
 * Asks the host for a banner, keeps its answers and decides whether the banner greets the player.
 * The host is asked to load only once, as `created` is never set back here. Loading and closing
 * both set the flag that popCondition starts from, but only closing sends an event.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'
import { settingText } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { askHost, hasStillAds, showStillAd } from './hostAds'

export class BannerAdControl extends Dispatcher<'event_state_change'> {
  static readonly getInstance = single(() => new BannerAdControl())

  /** A banner is loaded, and may show. */
  m_bannerAdEnable = false
  created = false

  createBannerAd(): void {
    if (!this.created) askHost('loadBannerAd')
    this.created = true
  }

  showBannerAd(): void {
    showStillAd('showBannerAd')
  }

  hideBannerAd(): void {
    askHost('hideBannerAd')
  }

  onBannerAdLoad(isEnabled: boolean): void {
    this.m_bannerAdEnable = isEnabled
  }

  onBannerAdClosed(isEnabled: boolean): void {
    this.m_bannerAdEnable = isEnabled
    this.event('event_state_change', isEnabled)
  }

  /** Whether the banner greets the player now: once on each of a role's listed days. The server hears of it. */
  popCondition(): boolean {
    const isShown = this.m_bannerAdEnable && !MeControl.getInstance().voRole.jumpWeiXinAppPrize
    if (!isShown || PageGlobals.getIOSShieldingRecharge()) return false
    const days = settingText(
      PageGlobals.isOnIOS() ? 'jump_weixinapp_distance_day_ios' : 'jump_weixinapp_distance_day_andriod',
    )
    // The day of creation counts as day 1: with a list of "1,3" the banner may greet after zero
    // and after two passed days.
    const day =
      ServerTimeControl.getInstance().getPassDaysByZero(MeControl.getInstance().voRole.roleCreatTime) + 1
    // A missing list means no greeting, and an unlisted day isn't marked as seen.
    if (wasSeenToday(ClientSlot.bannerShown) || !days?.split(',').map(Number).includes(day)) return false
    // Asking uses up the day: a second call gives false, so call this only when the banner will
    // really be shown.
    markSeenToday(ClientSlot.bannerShown)
    if (hasStillAds()) SendRole.__cs__p_role_showjumpweixinapp({})
    return true
  }
}
