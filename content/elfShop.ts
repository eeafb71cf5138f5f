import { ElfItem } from '../src/modules/activity_anniversary_elfshop/elfShopKinds'
import { EventType } from '../src/modules/activitys/EventType'
import type { Activity } from './gameEvent'
import { item } from './rows'

export const magic = (count: number) => item(ElfItem.magic, count)
export const apples = (count: number) => item(ElfItem.apple, count)

export const elfShop: Activity = {
  id: 856300,
  kind: 'RANDSHOP',
  clientType: EventType.elfShop,
  /** The diamonds that a paid refresh costs. */
  param1: 10,
  perWin: { prize: [magic(10), apples(2)], times: 5 },
  veteran: [magic(400), apples(60)],
}
