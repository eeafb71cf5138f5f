/*
 * Supplies the pop-up that tells players the server's time when their own clock differs from it.
 * The difference in minutes is both the condition and what is stored, so the notice returns only
 * when that number changes.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { alertScenes } from '@/modules/alert/scenes'
import type { PopUp } from '@/modules/homepage/PopSceneControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { DateUtils } from '@/utils/DateUtils'
import { minutesAhead } from '@/utils/localDay'

const now = (): number => ServerTimeControl.getInstance().serverUtcTime

/** Whoever lives in another time zone than the server reads once that "open from 10:00" is its time. */
export const clockNotice: PopUp = {
  scene: alertScenes.alert,
  // A difference of 0 is never due. One of 60 is due until 60 is stored, and a later change to 120
  // makes it due again.
  isDue: () => ![0, game.clientData(ClientSlot.clockTold)].includes(minutesAhead(now())),
  open() {
    game.setClientData(ClientSlot.clockTold, minutesAhead(now()))
    const time = DateUtils.formater(now(), DateUtils.DATE_FORMAT_5)
    const text = word('notice_server_clock', time)
    // The queue of pop-ups goes on from this callback; without it, those behind would wait.
    AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm, () => go.nextPopUp())
  },
}
