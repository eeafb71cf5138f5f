import { addEvent } from '@/modules/activitys/events'
import { greetWith } from '@/modules/activitys/greeting'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopType } from '@/modules/homepage/PopType'
import { TaskState } from '@/modules/task/taskKinds'
import { duePrizesIn } from '@/modules/task/vo/VOTaskControl'
import { BIRTHDAY_GIFT, birthdayTasks, offersAnything, popConditionAnniEnter } from './birthday'
import { birthdayScenes } from './scenes'

export function plugIn(): void {
  addEvent(BIRTHDAY_GIFT, {
    page: async () =>
      (await import('./main/AnniversaryCelebrationNewControl')).AnniversaryCelebrationNewControl,
    wanted: offersAnything,
    redPoint: () => birthdayTasks().some(({ state }) => state !== TaskState.taken),
    prizes: () => duePrizesIn(birthdayTasks()),
    entrance: EntranceId.anniversaryGift,
  })
  greetWith(PopType.anniversary, birthdayScenes.main, BIRTHDAY_GIFT, popConditionAnniEnter)
}
