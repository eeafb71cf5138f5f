import type { ViewControl } from '@/common/scene/ViewControl'
import { serverSeconds } from '@/common/time/serverClock'
import { setting } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'

/** Within so many seconds the server notices that a host is back, and begins the battle that has waited for them. */
export const SECONDS_TO_MEET = 5

/**
 * Closes the panel of a room to which nobody comes; calling it again begins anew. A host who was in another app just then, perhaps
 * to call a friend, gets a moment more. `clock` is never seen.
 */
export function closeInTime(panel: ViewControl<Component>, clock: { text: string }, close: () => void): void {
  // A timer would stand still while the phone is locked, and the room would seem open.
  const closesAt = serverSeconds() + setting('createRoom_auto_close_time')
  const ended = (): void => {
    if (serverSeconds() < closesAt + 1) close()
    else panel.countdown(clock, serverSeconds() + SECONDS_TO_MEET, { ended: close })
  }
  panel.countdown(clock, closesAt, { ended })
}
