/*
 * Puts the timed chests on the home page and keeps their store in step with the server. Login and
 * sync messages go into the store, and its TIME_LOCK_CHANGE is listed among the changes for which
 * the home page updates the slots. Taps change nothing here: they read the store and then open a
 * panel or give a hint.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { UI_ItemHomeBoxes } from '@/guicode/viewuicode/game_homepage'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { ServiceOpenBoxControl } from '@/modules/gameItems/vos/ServiceOpenBoxControl'
import { hint } from '@/modules/hint/hint'
import { endGains } from '@/modules/item_datas/gains'
import { openMonthCards } from '@/modules/mall/mallWays'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveTimeLockBox } from '@/modules/protocol/timelockbox'
import { HomePageControl } from '../panel_homepage/HomePageControl'
import { VOTimeLockBoxControl } from '../vos/VOTimeLockBoxControl'
import { BoxSlots, POSITIONS } from './BoxSlots'

const withPanel = onDemand(() => import('./OpenTimeLockBoxControl'))

export function plugIn(): void {
  const store = VOTimeLockBoxControl.getInstance()
  // Set by `init` and used by `update`, so the part must be initialised before its first update.
  let slots: BoxSlots

  const tapSlot = (position: number): void => {
    // An empty position gives a hint, so the panel's code is loaded only for a chest that exists.
    if (store.boxAt(position))
      withPanel(({ OpenTimeLockBoxControl }) => OpenTimeLockBoxControl.getInstance().openScene(position))
    else hint('time_lock_box_text10')
  }
  HomePageControl.getInstance().addPart('boxes', {
    view: UI_ItemHomeBoxes,
    changes: [
      [store, 'TIME_LOCK_CHANGE'],
      [VideoAdControl.getInstance(), 'VIDEO_CHANGE'],
    ],
    init(view) {
      slots = new BoxSlots(view)
      for (const position of POSITIONS) view[`m_slot_${position}`].onClick(view, () => tapSlot(position))
      view.m_slot_5.onClick(view, () => {
        // Chests that wait here need no card any more. Where it isn't sold, the slot is only there for them.
        if (store.isLineOpen || store.line.length) hint('time_lock_line_tip')
        else {
          hint('time_lock_line_needs_card')
          openMonthCards()
        }
      })
    },
    update: () => slots.update(),
  })

  RecieveLogin.handle({ __sc__p_role_synroledata: ({ timelockBox }) => store.receive(timelockBox, true) })
  RecieveTimeLockBox.handle({
    __sc__p_role_syntimelockboxdata: ({ timelockBox }) => store.receive(timelockBox),
    __sc__p_role_timelockboxbegin: confirmed(),
    __sc__p_role_timelockboxbeginwait: confirmed(),
    __sc__p_role_timelockboxreceive(reply) {
      // The reply is used for its prize alone. The chest comes from `store.role.opening`, which
      // must still be set when the reply arrives.
      if (isRefused(reply)) endGains()
      else ServiceOpenBoxControl.getInstance().show(store.role.opening, reply.prize)
    },
  })
}
