import type { Dispatcher } from '@/engine/Dispatcher'

/** An event, and who tells of it. */
export type News = readonly [store: Dispatcher, type: string]
type Heed = (news: News) => void

let heed: Heed | undefined

/** Runs a drawing, and names the news after which it would look different. */
export function drawFrom(heard: Heed, draw: () => void): void {
  const outer = heed
  heed = heard
  try {
    draw()
  } finally {
    heed = outer
  }
}

/**
 * A store says this where it answers what many panels show: the one that is being drawn from the answer is drawn again after
 * those news, and can't forget to watch for them. Always the same `News`, since answers are many.
 */
export const holdsUntil = (news: News): void => heed?.(news)
