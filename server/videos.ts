import { allowClaim } from './heldDays'
import { kept } from './kept'
import { playerOf, type Role } from './roles'

// For requests that don't say whether a video was watched.

/** The last video that was watched, until a request has used it. */
const last = kept('watched video', () => ({ advert: -1 }))

export function noteWatched(role: Role, advert: number): void {
  const player = playerOf(role)
  if (player) allowClaim(player)
  last(role).advert = advert
}

export const hasWatched = (role: Role, advert: number): boolean => last(role).advert === advert

/** Gives whether there was one to use. */
export function useVideo(role: Role, advert: number): boolean {
  const was = hasWatched(role, advert)
  if (was) last(role).advert = -1
  return was
}
