/*
 * Registers the shop as a tab of the guild page, with full luck as its red point, and passes the
 * shop's replies to the store. The resource change is listed because it is the event on which the
 * red point can turn.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { RecieveSociaty } from '@/modules/protocol/sociaty'
import { guildHooks } from '../guildHooks'
import { unlessRefused } from '../refusals'
import { UnionTabControl } from '../UnionTabControl'
import { isLuckFull, VOUnionShopControl } from '../vo/VOUnionShopControl'

const openPage = panelOnDemand(() => import('./UnionTabShopControl'), 'UnionTabShopControl')

/**
 * Keyed by the reply's error code. Code 7 has the text that the shop itself shows when a box is
 * pressed at full luck.
 */
const REFUSALS = { 4: 'hint_text_32', 5: 'hint_text_32', 7: 'union_shop_get_box_reward_alert' } as const

export function plugIn(): void {
  const store = VOUnionShopControl.getInstance()
  UnionTabControl.getInstance().add('shop', {
    open: openPage,
    redPoint: isLuckFull,
    changes: [[MeControl.getInstance(), 'RESORCE_CHANGE']],
  })
  // Lets the tab's code load ahead of the first press on the tab.
  guildHooks.pageShown.push(() => openPage.whenIdle())
  RecieveSociaty.handle({
    __sc__p_sociaty_rolegetshopopenboxlog({ logs }) {
      store.m_roleRewardInfo = logs
    },
    __sc__p_role_sociatyshop_openbox: unlessRefused(
      'PTCL_S_Role_SociatyShop_OpenBox',
      REFUSALS,
      ({ prize }) => store.responseUnionShopData(prize),
    ),
    __sc__p_role_sociatyshop_receiveluckyprize: confirmed(({ prize }) => store.responseRewardData(prize)),
  })
}
