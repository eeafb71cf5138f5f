import { type Gear, gearsOf } from '@/modules/activitys/gears'

export const TRAINS = [1040501, 1040601]

/** The two client types after a train's own sell its shells: for a video, and for money. */
export const suppliesOf = (train: number): Gear[] => [...gearsOf(train + 1), ...gearsOf(train + 2)]
