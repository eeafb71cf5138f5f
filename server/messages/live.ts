import { LiveTasks } from '@/modules/live/liveTasks'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as roleMessages } from '@/modules/protocol/role'
import { TaskState } from '@/modules/task/taskKinds'
import { answering } from '../answering'
import { setAttribute } from '../attributes'
import { did } from '../deeds'
import type { Feature } from '../features'
import { keptDaily, owesNothing } from '../kept'
import { worldOf } from '../roles'
import { taskOf, taskRules } from '../tasks'
import { now } from '../time'
import { mapOf } from '../wire'

// Streams run on the host: the server only hears of them.

const FEATURED = 8
const TAGS = 3

const today = keptDaily('streaming', () => ({ heardAt: 0, seconds: 0 }), owesNothing)

const messages = answering(roleMessages, {
  __cs__p_role_live_begin(_, { role }) {
    if (!today(role).heardAt) did(role, 'streamed')
    today(role).heardAt = now()
  },
  __cs__p_role_live_update(_, { role }) {
    const stream = today(role)
    if (stream.heardAt) stream.seconds += now() - stream.heardAt
    else did(role, 'streamed')
    stream.heardAt = now()
    setAttribute(role, Attr.ROLE_ATTR_DAYLIVETIME, stream.seconds)
  },
  // A real server hands the query to the host's live service.
  __cs__p_role_live_syncquery() {},
  __cs__p_role_weixingetanchordata(_, { role }) {
    const anchors = [...worldOf(role).residents].slice(0, FEATURED).map((resident, number) => {
      const anchor = {
        number,
        weixinopenid: `resident-${number}`,
        title: number % TAGS,
        name: resident.name,
      }
      return [number, anchor] as const
    })
    return { anchorData: mapOf([0, 1].map(key => [key, { data: mapOf(anchors) }])) }
  },
})

export const feature: Feature = {
  messages,
  withholdsPrize: (role, { showType }) =>
    showType === LiveTasks.higher &&
    taskRules.some(
      rule => rule.showType === LiveTasks.normal && taskOf(role, rule.id)?.taskState !== TaskState.taken,
    ),
}
