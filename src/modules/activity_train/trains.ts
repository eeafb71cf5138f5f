import { EventType } from '@/modules/activitys/EventType'
import { type Gear, gearsOf } from '@/modules/activitys/gears'

export const TRAINS = [EventType.train, EventType.firstTrain]

/** The two client types after a train's own sell its shells: for a video, and for money. */
export const suppliesOf = (train: number): Gear[] => [...gearsOf(train + 1), ...gearsOf(train + 2)]
