import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { OpenType } from '@/modules/activity_lucky_time/luckyRules'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { luckytimemsg } from '@/modules/protocol/luckytimemsg'
import { Refusal } from '@/modules/protocol/Refusal'
import { LuckyTimeTableData } from '@/staticdata/events'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { give } from '../bag'
import { roll } from '../drops'
import type { Feature } from '../features'
import { kept, keptDaily, owesNothing } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf, now } from '../time'
import { useVideo } from '../videos'
import { mapOf } from '../wire'

// Now and then a run of wins brings a box, which is had for a video. One waits until it is taken or given up.

const luck = kept('lucky time', () => ({ boxID: 0, offered: 0 }))
const today = keptDaily('lucky time day', () => ({ wins: 0, boxes: 0 }), owesNothing)

/** The client adds `daynum` to the day's most, and so shows how many are left. Today's box on offer is one of these. */
function tellBox(role: Role): void {
  const { boxID, offered } = luck(role)
  const taken = today(role).boxes - Number(dayOf(offered) === dayOf())
  if (boxID) tell(role, luckytimemsg.Role_SyncLuckyTimeData, { idData: mapOf([[boxID, { daynum: -taken }]]) })
}

export function offerLuckyBox(role: Role, boxID = rowsOf(LuckyTimeTableData)[0].id): void {
  Object.assign(luck(role), { boxID, offered: now() })
  today(role).wins = 0
  today(role).boxes++
  tellBox(role)
}

const isDue = (role: Role, box: LuckyTimeTableData): boolean =>
  today(role).wins >= box.popNum &&
  today(role).boxes < box.dayMaxNum &&
  now() >= Math.max(luck(role).offered, role.entered ?? 0) + box.timeInterval &&
  attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= box.condMaxScore

const messages = answering(luckytimemsg, {
  __cs__p_role_receiveluckytimeprize({ id, openType }, { role }) {
    const box = id === luck(role).boxID ? rowOf(LuckyTimeTableData, id) : undefined
    const isTaken = openType === OpenType.byAdvert
    // Giving up always works, so that no offer can stick to the screen.
    if (!box) return { error: isTaken ? Refusal.taken : 0 }
    if (isTaken && !useVideo(role, VideoPlace.luckyTime)) return { error: Refusal.notReached }
    const prize = isTaken ? roll(box.dropID) : []
    luck(role).boxID = 0
    give(role, prize)
    return { prize }
  },
})

export const feature: Feature = {
  messages,
  welcome: tellBox,
  newDay: tellBox,
  matchSettled(role, { fightType }, isWon) {
    if (!isWon || fightType !== FightType.ladder || luck(role).boxID) return
    today(role).wins++
    const box = rowsOf(LuckyTimeTableData).find(row => isDue(role, row))
    if (box) offerLuckyBox(role, box.id)
  },
}
