/*
 * Connects the season's track to the rest of the game when plugIn runs. Login data and later
 * updates go into the same store, from which the home page button and the medal counters read. A
 * finished payment is matched with the purchase that a pass panel noted in the store.
 */
import { showRewards } from '@/modules/gameItems/showRewards'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveThemeBox } from '@/modules/protocol/themebox'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { game } from '@/modules/utils/game'
import { type RechargeTableData, ThemeBoxBuyExtraTableData } from '@/staticdata/shop'
import { themeBoxButton } from './themeBoxButton'
import { VoThemeBoxControl } from './vos/VoThemeBoxControl'

export function plugIn(): void {
  const store = VoThemeBoxControl.getInstance()
  const me = MeControl.getInstance()

  HomePageControl.getInstance().addPart('counters', themeBoxButton())
  // Nobody plays on for medals that lead nowhere.
  me.countThemeMedals = () => (store.leadsOn ? store.medals.count : 0)
  // Counts as 0 until the first box data has arrived.
  game.themeMedals = () => store.m_dataThemebox?.boxExp ?? 0

  // Payments for other goods report here too. Clearing the noted id lets one purchase show the
  // late buyer's extra only once.
  RechargeResultControl.getInstance().on('EVENT_PAID', store, ({ id }: RechargeTableData) => {
    if (id !== store.role.rechargeByTheme) return
    store.role.rechargeByTheme = 0
    if (store.isLate)
      showRewards(ThemeBoxBuyExtraTableData.getData(store.m_dataThemebox?.boxID ?? 0)?.prize ?? [])
  })

  RecieveLogin.handle({ __sc__p_role_synroledata: ({ themebox }) => store.receiveThemeboxData(themebox) })
  RecieveThemeBox.handle({
    __sc__p_role_synthemeboxdata: ({ themeboxData }) => store.receiveThemeboxData(themeboxData),
    __sc__p_role_themeboxlevelcostup: confirmed(),
    __sc__p_role_themeboxreceiveprize: rewarded(),
  })
}
