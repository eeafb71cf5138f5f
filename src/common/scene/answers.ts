import type { Dispatcher } from '@/engine/Dispatcher'

/** An event, and who tells of it. */
export type News = readonly [store: Dispatcher, type: string]

/** A panel that is being drawn. */
export interface Drawer {
  /** It would look different after these news. */
  heed(news: News): void
  /** It has a gap until one of these news. */
  lack(...ends: readonly News[]): void
}

let drawer: Drawer | undefined

export const nowDrawn = (): Drawer | undefined => drawer

/** Runs a drawing, and tells its panel what the stores' answers to it hang on. */
export function drawFor(panel: Drawer | undefined, draw: () => void): void {
  const outer = drawer
  drawer = panel
  try {
    draw()
  } finally {
    drawer = outer
  }
}

/**
 * A store says this where it answers what many panels show: the one that is being drawn from the answer is drawn again after
 * those news, and can't forget to watch for them. Always the same `News`, since answers are many.
 */
export const holdsUntil = (news: News): void => drawer?.heed(news)

/** What is being drawn stays empty until one of these news: a longer wait shows. */
export const lacks = (...ends: readonly News[]): void => drawer?.lack(...ends)
