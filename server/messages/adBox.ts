import { adbox } from '@/modules/protocol/adbox'
import { TotalWatchADBoxTableData } from '@/staticdata/shop'
import { answering } from '../answering'
import { did } from '../deeds'
import type { Feature } from '../features'
import { kept, keptDaily } from '../kept'
import { mailLeft, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'

/** A day whose box was not earned comes again, so the boxes before today's have all been taken. */
const boxes = kept('adBox', () => ({ taken: 0 }))
const boxOf = (role: Role, day: { watched: number; isTaken: boolean }) => {
  const { index, time, prizeID, extraPrizeId } = rowOfDay(role, day.isTaken)
  return {
    prizes: day.watched < time ? [] : [{ key: index, drop: [prizeID, extraPrizeId] }],
    taken: {
      includes: () => day.isTaken,
      push() {
        day.isTaken = true
        boxes(role).taken++
      },
    },
  }
}

const today = keptDaily('adBoxDay', () => ({ watched: 0, isTaken: false }), mailLeft('entrance_adBox', boxOf))

function rowOfDay(role: Role, isTaken: boolean): TotalWatchADBoxTableData {
  const days = rowsOf(TotalWatchADBoxTableData)
  return days[(boxes(role).taken - (isTaken ? 1 : 0)) % days.length]
}

const rowOfToday = (role: Role): TotalWatchADBoxTableData => rowOfDay(role, today(role).isTaken)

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
  __cs__p_role_totalwatchadboxreceiveprize: (_, { role }) =>
    paid(role, boxOf(role, today(role)), rowOfToday(role).index, () => {
      did(role, 'openedChest', { item: 0 })
      tellBox(role)
    }),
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
