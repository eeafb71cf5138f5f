import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { Deadline } from '@/common/scene/Countdowns'
import { showRedPoint } from '@/common/scene/showRedPoint'
import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ItemMallGift, UI_ItemMallHeading, UI_ItemMallService } from '@/guicode/viewuicode/game_mall'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { type Drops, showDrops } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import type { MallClientTableData } from '@/staticdata/shop'
import type { Component } from '@/uikit/Component'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { TimeUtils } from '@/utils/TimeUtils'
import { type drawings, pictureOf } from '../drawings'

// The shop's list is made of lines. A shelf says which lines it has, and never touches a view.

export type Page = ViewControl<Component>

export interface Line {
  readonly url: string
  /** It gives something now, and wears the red point. */
  readonly isDue?: boolean
  readonly key?: string
  draw(view: Component, page: Page): void
}

export type Shelf = (row: MallClientTableData) => Line[]

export const line = <View extends Component>(
  viewClass: { new (): View; readonly url: string },
  draw: (view: View, page: Page) => void,
): Line => ({
  url: viewClass.url,
  draw,
})

/**
 * What begins to call, such as a card that was bought, is brought into sight. At midnight it calls anew, and the list stays
 * where the player has it.
 */
export function showLines(list: UIList<Component>, lines: readonly Line[], page: Page): void {
  list.fillMixed(
    lines,
    ({ url }) => url,
    (view, each) => each.draw(view, page),
  )
  const due = lines.filter(({ isDue }) => isDue).map(({ key }) => key)
  const known: ReadonlySet<string | undefined> = list.data ?? new Set()
  const added = due.find(key => !known.has(key))
  list.data = new Set([...known, ...due])
  if (added) list.scrollToView(lines.findIndex(({ key }) => key === added))
}

/** A video puts other goods on the shelf. */
export interface Refresh {
  readonly left: number
  readonly most: number
  /** The countdown that has to be over. */
  readonly wait: string
  readonly advertID: number
  send(): void
}

export interface Heading {
  readonly picture: keyof typeof drawings
  readonly title: WordKey
  readonly renews?: Deadline
  readonly ends?: number
  readonly refresh?: Refresh
  /** A price of which the player sees how much they have. */
  readonly purse?: Drop
}

export const heading = ({ picture, title, renews, ends, refresh, purse }: Heading): Line =>
  line(UI_ItemMallHeading, (view, page) => {
    const deadline = renews ?? (Number.isFinite(ends) ? ends : undefined)
    const ended = (): void => page.redraw()
    view.name = `heading_${picture}`
    view.m_loader_icon.url = pictureOf(picture)
    view.m_txt_title.text = word(title)
    view.m_txt_time.visible = deadline !== undefined
    page.countdown(view.m_txt_time, deadline, { word: renews ? 'mall_renews_in' : 'mall_ends_in', ended })
    view.c_purse.pageIf('shown', purse)
    showPurse(view.m_item_held.m_loader_icon, view.m_item_held.m_txt_num, purse)
    view.c_refresh.pageIf('by video', refresh && VideoAdControl.getInstance().isOffered)
    const button = view.m_btn_refresh
    const isWaiting = !!refresh?.left && GameCDControl.getInstance().getLeftSecond(refresh.wait) > 0
    page.countdown(button.m_title, isWaiting ? refresh.wait : undefined, {
      format: seconds => `${TimeUtils.formater10(seconds)} · ${refresh?.left}/${refresh?.most}`,
      ended,
    })
    if (!refresh) return
    if (!isWaiting) button.title = word('mall_refresh', refresh.left, refresh.most)
    button.grayed = isWaiting || !refresh.left
    button.setClick(view, () => askForOthers(refresh))
  })

function askForOthers({ left, wait, advertID, send }: Refresh): void {
  if (!left) hint('common_prompt_refreshLimit')
  else if (GameCDControl.getInstance().getLeftSecond(wait) > 0) hint('common_prompt_timeNoCome')
  else watchAd(advertID, send)
}

export interface Gift {
  /** Names its line. */
  readonly key: string
  readonly icon: string
  readonly title: string
  readonly info: string
  readonly prize: Drops
  readonly formerMoney?: number
  /** Its price in money. Without one, its button says `button`. */
  readonly money?: number
  readonly button?: string
  /** Without it the gift is done with, and its button grey. */
  readonly tap?: () => void
  /** A tap only tells why it can't be had yet: its button is grey, too. */
  readonly isEarly?: boolean
  /** In place of its button there is a lock, and a tap on it says what it waits for. */
  readonly isLocked?: boolean
  readonly isDue?: boolean
  /** A small button, and what stands over it. */
  readonly second?: { readonly title: string; readonly info?: string; tap(): void }
}

export const giftLine = ({
  key,
  icon,
  title,
  info,
  prize,
  formerMoney,
  money,
  button = '',
  tap,
  isEarly,
  isLocked,
  isDue,
  second,
}: Gift): Line => ({
  key,
  isDue,
  ...line(UI_ItemMallGift, view => {
    view.name = `gift_${key}`
    view.m_loader_icon.url = icon
    view.m_txt_title.text = title
    view.m_txt_info.text = info
    showDrops(view.m_list_reward, prize)
    view.c_look.page = isDue ? 'to take' : isLocked ? 'locked' : tap ? 'plain' : 'done'
    view.c_former.pageIf('former price', tap && formerMoney)
    view.m_txt_former.text = priceText(formerMoney ?? 0)
    view.m_btn_buy.title = money ? priceText(money) : button
    view.m_btn_buy.c_state.page = money ? 'open' : 'no price'
    view.m_btn_buy.grayed = !tap || !!isEarly
    for (const button of [view.m_btn_buy, view.m_btn_locked]) button.setClick(view, () => tap?.())
    showRedPoint(view.m_btn_buy, isDue)
    view.c_second.pageIf('button', second)
    view.m_txt_second.text = second?.info ?? ''
    view.m_btn_second.title = second?.title ?? ''
    view.m_btn_second.setClick(view, () => second?.tap())
  }),
})

/** What the shop does for the player. */
interface Service extends Pick<Gift, 'key' | 'icon' | 'title' | 'info' | 'isEarly'> {
  readonly button: string
  tap(): void
}

export const serviceLine = ({ key, icon, title, info, button, tap, isEarly }: Service): Line =>
  line(UI_ItemMallService, view => {
    view.name = `service_${key}`
    view.m_loader_icon.url = icon
    view.m_txt_title.text = title
    view.m_txt_info.text = info
    view.m_btn_use.title = button
    view.m_btn_use.grayed = !!isEarly
    view.m_btn_use.setClick(view, tap)
  })
