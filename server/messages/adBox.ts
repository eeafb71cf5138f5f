import type { Drop } from '@/modules/item_datas/itemKinds'
import { adbox } from '@/modules/protocol/adbox'
import { Refusal } from '@/modules/protocol/Refusal'
import { TotalWatchADBoxTableData } from '@/staticdata/shop'
import { answering, DONE } from '../answering'
import { give } from '../bag'
import { roll } from '../drops'
import type { Feature } from '../features'
import { mailOwed } from '../owed'
import { kept, keptDaily, type Role, tell } from '../roles'
import { rowsOf } from '../tables'

/** A day whose box was not earned comes again, so the boxes before today's have all been taken. */
const boxes = kept('adBox', () => ({ taken: 0 }))
const today = keptDaily(
  'adBoxDay',
  () => ({ watched: 0, isTaken: false }),
  (role, { watched, isTaken }) => {
    const row = rowOfDay(role, isTaken)
    if (isTaken || watched < row.time) return
    boxes(role).taken++
    mailOwed(role, 'entrance_adBox', prizeOf(row))
  },
)

function rowOfDay(role: Role, isTaken: boolean): TotalWatchADBoxTableData {
  const days = rowsOf(TotalWatchADBoxTableData)
  return days[(boxes(role).taken - (isTaken ? 1 : 0)) % days.length]
}

const rowOfToday = (role: Role): TotalWatchADBoxTableData => rowOfDay(role, today(role).isTaken)

const prizeOf = ({ prizeID, extraPrizeId }: TotalWatchADBoxTableData): Drop[] =>
  [prizeID, extraPrizeId].flatMap(id => (id ? roll(id) : []))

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
    const row = rowOfToday(role)
    if (today(role).isTaken || today(role).watched < row.time) return { errorcode: Refusal.invalid }
    const prize = prizeOf(row)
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
