import { adbox } from '@/modules/protocol/adbox'
import { Refusal } from '@/modules/protocol/Refusal'
import { TotalWatchADBoxTableData } from '@/staticdata/shop'
import { answering, DONE } from '../answering'
import { give } from '../bag'
import { roll } from '../drops'
import type { Feature } from '../features'
import { kept, keptDaily, type Role, tell } from '../roles'
import { rowsOf } from '../tables'

/** A day whose box was not earned comes again, so the boxes before today's have all been taken. */
const boxes = kept('adBox', () => ({ taken: 0 }))
const today = keptDaily('adBoxDay', () => ({ watched: 0, isTaken: false }))

function rowOfToday(role: Role): TotalWatchADBoxTableData {
  const days = rowsOf(TotalWatchADBoxTableData)
  return days[(boxes(role).taken - (today(role).isTaken ? 1 : 0)) % days.length]
}

function tellBox(role: Role): void {
  const { index, day, time } = rowOfToday(role)
  const { watched, isTaken } = today(role)
  const totalwatchadbox = {
    watchADIndex: index,
    watchADDay: day,
    watchADNum: Math.min(watched, time),
    isReceive: isTaken ? 1 : 0,
  }
  tell(role, adbox.Role_TotalWatchADBoxData, { totalwatchadbox })
}

const messages = answering(adbox, {
  __cs__p_role_totalwatchadboxreceiveprize(_, { role }) {
    const { time, prizeID, extraPrizeId } = rowOfToday(role)
    if (today(role).isTaken || today(role).watched < time) return { errorcode: Refusal.invalid }
    const prize = [prizeID, extraPrizeId].flatMap(id => (id ? roll(id) : []))
    today(role).isTaken = true
    boxes(role).taken++
    give(role, prize)
    tellBox(role)
    return { ...DONE, prize }
  },
})

export const feature: Feature = {
  messages,
  welcome: tellBox,
  newDay: tellBox,
  deed(role, { name }) {
    if (name !== 'watchedAd') return
    today(role).watched++
    tellBox(role)
  },
}
