import { activity } from '@/modules/protocol/activity'
import { answering, DONE } from '../answering'
import type { Feature } from '../features'
import { runningActivity } from '../schedule'

const messages = answering(activity, {
  __cs__p_activity_getclientusedata: ({ activityID }, { role }) => ({
    ...DONE,
    activityID,
    isInit: !!runningActivity(role, activityID),
  }),
})

export const feature: Feature = { messages }
