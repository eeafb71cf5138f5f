import { addEvent } from '@/modules/activitys/events'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { TaskState } from '@/modules/task/taskKinds'
import { BIRTHDAY_GIFT, birthdayTasks } from './birthday'

export function plugIn(): void {
  addEvent(BIRTHDAY_GIFT, {
    page: async () =>
      (await import('./main/AnniversaryCelebrationNewControl')).AnniversaryCelebrationNewControl,
    redPoint: () => birthdayTasks().some(({ state }) => state !== TaskState.taken),
    entrance: EntranceId.anniversaryGift,
  })
}
