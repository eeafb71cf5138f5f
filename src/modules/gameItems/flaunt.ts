/*
 * Decides whether a reward can be shown off and builds the request for it. canFlaunt asks about
 * the host and isWorthFlaunting about the item; the latter also narrows the type to the RealItem
 * that flauntOf takes.
 */
import { browser } from '@/engine/browser'
import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { HeroQuality, ItemType } from '@/modules/item_datas/itemKinds'
import type { RealItem, VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { FlauntRequest } from '@/modules/platform_sdk/PlatformSdkControl'
import { hasShareScreen } from '@/modules/share/ShareControl'

// Showing off the best of one's rewards, where the host can share.

/** The kind of share by which hosts count the offer. */
export const REWARD_SHARE = 5
const PARTNER_SHARE = 26
const Subject = { hero: 1, partner: 6 } as const
export const Circle = { chat: 1, friends: 2 } as const
/** OPPO and vivo. */
const SILENT_HOSTS = [2, 3]

/** Posts for all friends. The native app can only send messages. */
export const takesPosts = (): boolean => isOverseas() && !browser.isConchApp

/**
 * All four conditions must hold: a share screen does not help on a silent host or where sharing is
 * forbidden.
 */
export const canFlaunt = (): boolean =>
  !PageGlobals.get__isForbidSharing() &&
  (hasShareScreen() || isOverseas()) &&
  !SILENT_HOSTS.includes(browser.miniGameType()) &&
  !PageGlobals.is4399Game()

/**
 * Partners count at any quality, heroes only as legend or myth. An item without base data has no
 * type and fails, which is why flauntOf can read baseData unchecked.
 */
export function isWorthFlaunting(item: VOItemBase): item is RealItem {
  const { type, quality = 0 } = item.baseData ?? {}
  const isGreat = quality === HeroQuality.legend || quality === HeroQuality.myth
  return type === ItemType.partner || (type === ItemType.hero && isGreat)
}

/**
 * A partner sends zero for both hero counts. For a player with 4 legend and 2 myth heroes, a myth
 * hero sends 4 and 2, but a legend hero sends 4 and 0.
 */
export function flauntOf(item: RealItem): FlauntRequest {
  const common = { heroID: item.id, share_type: hasShareScreen() ? Circle.chat : Circle.friends }
  if (item.baseData.type === ItemType.partner) {
    const counts = { legend_hero_num: 0, is_myth_hero: 0 }
    return { ...common, ...counts, itemName: item.getName(), type: Subject.partner, shareID: PARTNER_SHARE }
  }
  const heroes = VOItemControl.getInstance().getHerosArmedGeneral()
  const held = (quality: number) => heroes.filter(hero => hero.baseData.quality === quality).length
  return {
    ...common,
    heroName: item.getName(),
    type: Subject.hero,
    shareID: REWARD_SHARE,
    legend_hero_num: held(HeroQuality.legend),
    is_myth_hero: item.baseData.quality === HeroQuality.myth ? held(HeroQuality.myth) : 0,
  }
}
