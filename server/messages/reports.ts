import { Refusal } from '@/modules/protocol/Refusal'
import { reportmsg } from '@/modules/protocol/reportmsg'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import type { Feature } from '../features'
import { kept, keptDaily, owesNothing } from '../kept'
import { type Role, worldOf } from '../roles'
import { int64Of } from '../wire'

/** The ids of those whom the role has reported today. */
const reported = keptDaily('reports', (): string[] => [], owesNothing)
/** For whoever runs the server: it stands in the data file. */
const complaints = kept('complaints', () => ({ count: 0 }))

const reportsLeft = (role: Role): number => settings.fight_reports_a_day.value - reported(role).length

const messages = answering(reportmsg, {
  __cs__p_role_reportdata: (_, { role }) => ({
    ...DONE,
    data: reported(role).map(id => ({ roleId: int64Of(id) })),
    reportNum: reportsLeft(role),
  }),
  __cs__p_role_fight_report({ roleid }, { role }) {
    const other = worldOf(role).find(roleid)
    if (!other || other === role) return INVALID
    if (reportsLeft(role) <= 0 || reported(role).includes(other.id)) return { errorcode: Refusal.limit }
    reported(role).push(other.id)
    complaints(other).count++
    return DONE
  },
})

export const feature: Feature = { messages }
