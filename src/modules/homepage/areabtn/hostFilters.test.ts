/*
 * Runs `isHiddenByHost` over a table of cases, for all three listings each time. A case gives the
 * columns of a row, the page globals, the flags of the host and the listings that should hide the
 * row. Globals and flags are shared by the whole run, so they are set before the call and taken
 * back after each case.
 */
import { afterEach, expect, test } from 'vitest'
import { browser } from '@/engine/browser'
import { tellPage } from '@/globals/PageGlobals'
import { ButtonAreaTableData } from '@/staticdata/home'
import { EntranceId } from './EntranceId'
import { isHiddenByHost } from './hostFilters'

const mini = { __isWeChatGame: true }
const shielded = { __iosShieldingRecharge: 1 }
const alipay = { onAlipayMiniGame: true }
const type = (__littleGameType: number) => ({ __littleGameType })
/**
 * Names stand in the order in which the test tries the listings, since the joined strings are
 * compared.
 */
const ALL = 'area second catalogue'

/**
 * The globals of the running case, kept so that the cleanup knows which names to take back.
 */
let told: object = {}
afterEach(() => {
  tellPage(Object.fromEntries(Object.keys(told).map(name => [name, undefined])))
  // Just the flags that the cases use. A case that sets another one needs it added here, or it
  // leaks into the next.
  Object.assign(browser, { onAlipayMiniGame: false, onTTMiniGame: false, isConchApp: false })
})

// The fourth entry is what hides the row. For `tt_little_game` with type 5 but no mini game, the
// catalogue drops out and "area second" is left; an empty string means that it shows everywhere.
test.each<[Partial<ButtonAreaTableData>, Record<string, unknown>, Partial<typeof browser>, string]>([
  [{ trial: 1 }, shielded, {}, ''],
  [{ trial: 1 }, { ...mini, ...shielded }, {}, ALL],
  [{ trial: 1 }, shielded, alipay, 'area'],
  [{ wechat_Little_Game: 1 }, mini, {}, ALL],
  [{ wechat_Little_Game: 1 }, mini, { onTTMiniGame: true }, 'second catalogue'],
  [{ wechat_Little_Game: 1 }, { ...mini, ...type(1) }, {}, ''],
  [{ wechat_Little_Game: 1 }, { ...mini, __isQuickGame: true }, {}, ''],
  [{ domesticAPP: 1 }, {}, { isConchApp: true }, ALL],
  [{ domesticAPP: 1 }, { os: 'Conch-ohos' }, {}, 'area'],
  [{ qq_Little_Game_IOS: 1 }, { ...mini, ...type(1) }, {}, ''],
  [{ qq_Little_Game_IOS: 1 }, { ...mini, ...type(1), __platformQQ: 2 }, {}, ALL],
  [{ quick_Game_IOS: 1 }, { ...mini, __isQuickGame: true, __platform: 2 }, {}, ALL],
  [{ vivo_little_game: 1 }, { ...mini, ...type(3) }, {}, ALL],
  [{ vivo_little_game: 1 }, { ...mini, ...type(2) }, {}, ''],
  [{ tt_little_game: 1 }, type(5), {}, 'area second'],
  [{ honor_little_game: 1 }, type(6), {}, 'area'],
  [{ honor_little_game: 1 }, { ...mini, ...type(6) }, {}, 'area catalogue'],
  [{ zfb_little_game: 1 }, {}, alipay, 'area second'],
  [{ id: EntranceId.privilege }, { ...shielded, ...type(5) }, {}, 'second catalogue'],
])('%j on the page %j and the host %j is hidden in "%s"', (columns, page, host, hidden) => {
  told = page
  tellPage(page)
  Object.assign(browser, host)
  const row = Object.assign(new ButtonAreaTableData(), columns)
  const listings = (['area', 'second', 'catalogue'] as const).filter(listing => isHiddenByHost(row, listing))
  expect(listings.join(' ')).toBe(hidden)
})
