/*
 * Gathers the slots of features, of first looks and of events that use their own type, and fails
 * on any number found twice.
 */
import { expect, test } from 'vitest'
import { EventType } from '@/modules/activitys/EventType'
import { lookSlots } from '@/modules/activitys/firstLook'
import { ClientSlot } from './ClientSlot'

test('no feature keeps its data in the slot of another', () => {
  const underTheirType = Object.values(EventType).filter(type => !(type in lookSlots))
  // Events may share a first-look slot, so those are counted once.
  const taken = [...Object.values(ClientSlot), ...new Set(Object.values(lookSlots)), ...underTheirType]
  expect(taken.filter((slot, at) => taken.indexOf(slot) < at)).toEqual([])
})
