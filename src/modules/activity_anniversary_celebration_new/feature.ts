import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { greetWith } from '@/modules/activitys/greeting'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopType } from '@/modules/homepage/PopType'
import { TaskState } from '@/modules/task/taskKinds'
import { duePrizesIn } from '@/modules/task/vo/VOTaskControl'
import { birthdayTasks, offersAnything, popConditionAnniEnter } from './birthday'
import { birthdayScenes } from './scenes'

export function plugIn(): void {
  addEvent(EventType.birthday, {
    page: async () =>
      (await import('./main/AnniversaryCelebrationNewControl')).AnniversaryCelebrationNewControl,
    wanted: offersAnything,
    redPoint: () => birthdayTasks().some(({ state }) => state !== TaskState.taken),
    prizes: () => duePrizesIn(birthdayTasks()),
    entrance: EntranceId.anniversaryGift,
  })
  greetWith(PopType.anniversary, birthdayScenes.main, EventType.birthday, popConditionAnniEnter)
}
