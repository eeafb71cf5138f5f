import { done } from './lasting'
import { kept, playerOf, type Role } from './roles'

// For requests that don't say whether a video was watched.

/** By advert: videos that were watched, and that no request has used yet. */
const unused = kept('watched videos', (): Record<number, true> => ({}))

export function noteWatched(role: Role, advert: number): void {
  const player = playerOf(role)
  if (player) done(player)
  unused(role)[advert] = true
}

export const hasWatched = (role: Role, advert: number): boolean => !!unused(role)[advert]

/** Gives whether there was one to use. */
export function useVideo(role: Role, advert: number): boolean {
  const was = hasWatched(role, advert)
  delete unused(role)[advert]
  return was
}
