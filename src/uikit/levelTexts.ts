import { LEAST_SIZE } from '@/engine/text/layout'
import { Component } from './Component'
import { TextField } from './TextField'

/**
 * Texts that are the same part of equal components, such as the titles of a list's rows, have one size in a view: where one
 * has to shrink into its box, those with an equal box shrink with it. What is shown smaller than it was drawn has larger
 * texts, so that one can read them.
 */
export function levelTexts(view: Component): void {
  const sisters = new Map<unknown, TextField[]>()
  gather(view, sisters, 1)
  for (const texts of sisters.values())
    for (const text of texts) {
      const alike = texts.filter(({ width }) => width === text.width)
      const least = Math.min(...alike.map(({ displayObject }) => displayObject.ownSize))
      text.displayObject.limit = Math.max(least, LEAST_SIZE)
    }
}

/** The same part of equal components has the same entry. `scale`: how large things on the parent are shown. */
function gather(parent: Component, sisters: Map<unknown, TextField[]>, scale: number): void {
  for (let at = 0; at < parent.numChildren; at++) {
    const child = parent.getChildAt(at)!
    if (!child.shown) continue
    if (child instanceof Component) gather(child, sisters, scale * (child.entry?.scale ?? 1))
    else if (child instanceof TextField && child.style.fit === 'shrink' && child.text !== '') {
      child.displayObject.least = scale < 1 ? Math.ceil(LEAST_SIZE / scale) : 0
      sisters.set(child.entry, [...(sisters.get(child.entry) ?? []), child])
    }
  }
}
