import { onTestFinished } from 'vitest'
import { prizePlaces } from '@/modules/item_datas/unclaimed'

/**
 * Until the test is over, the player has nothing to claim anywhere. Else it depends on the calendar where who lacks
 * something is led.
 */
export function nothingWaits(): void {
  const places = prizePlaces.splice(0)
  onTestFinished(() => void prizePlaces.push(...places))
}
