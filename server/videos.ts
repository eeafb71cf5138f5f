import type { Player } from './player'
import { kept, playerOf, type Role } from './roles'
import { asAt, dayOf, present, startOf } from './time'

// Whoever has watched a video gets what it promised, even if midnight or the end of an event fell into it: the player's day
// lasts until then.

/** One that is never counted as watched holds the day no longer than this. */
const LONGEST_SECONDS = 10 * 60
/** The request for the prize follows at once. */
const CLAIM_SECONDS = 3

interface Video {
  /** The last second of the day on which it began. */
  readonly evening: number
  isWatched: boolean
  until: number
}

const videos = new WeakMap<Player, Video>()

export function beginVideo(player: Player): void {
  const evening = startOf(dayOf() + 1) - 1
  videos.set(player, { evening, isWatched: false, until: present() + LONGEST_SECONDS })
}

/** The evening on which the player still is, because of a video that has run over midnight. */
export function eveningOf(player: Player): number | undefined {
  const video = videos.get(player)
  return video && video.evening < present() && present() <= video.until ? video.evening : undefined
}

/** Answers the player by the day on which they are. */
export function onDayOf<T>(player: Player, work: () => T): T {
  const evening = eveningOf(player)
  return evening === undefined ? work() : asAt(evening, work)
}

/**
 * The player acts again. If nothing has told that the video was watched, it was broken off; or else they ask for what it has
 * promised. Gives what is to be done after the answer.
 */
export function actAfterVideo(player: Player): () => void {
  const isClaim = videos.get(player)?.isWatched
  if (!isClaim) videos.delete(player)
  return () => void (isClaim && videos.delete(player))
}

/** By advert: videos that were watched, and that no request has used yet. */
const unused = kept('watched videos', (): Record<number, true> => ({}))

export function noteWatched(role: Role, advert: number): void {
  const player = playerOf(role)
  const video = player && videos.get(player)
  if (video)
    Object.assign(video, { isWatched: true, until: Math.min(video.until, present() + CLAIM_SECONDS) })
  unused(role)[advert] = true
}

// For requests that don't say whether a video was watched.

export const hasWatched = (role: Role, advert: number): boolean => !!unused(role)[advert]

/** Gives whether there was one to use. */
export function useVideo(role: Role, advert: number): boolean {
  const was = hasWatched(role, advert)
  delete unused(role)[advert]
  return was
}
