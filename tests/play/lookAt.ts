import type { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'

/** What a test asks of the visible tree. */
export interface Look {
  /** The middle of a thing by its name, in stage points; undefined: it cannot be seen. */
  place(name: string): [x: number, y: number] | undefined
  /** Whether the view that a thing lies on is opening or closing. */
  isSpringing(name: string): boolean
  /** Whether a view is there and no other one lies over it. */
  isOnTop(name: string): boolean
  /** All that is written on a thing. */
  text(name: string): string | undefined
  /** All that is visible: names and texts, indented as things lie in each other. */
  screen(): string
}

/**
 * Looks at a stage. This one function is also sent into real pages as its own text, so it uses nothing but
 * what it is given.
 */
export function lookAt(stage: Sprite): Look {
  const isSeen = (sprite: Sprite): boolean => sprite.visible && sprite.alpha > 0
  const wordsOf = (sprite: Sprite): string => String((sprite as { text?: unknown }).text ?? '')

  // What lies on top is found first. Rows have no names, so a text is also found by its words.
  const find = (name: string, within: Sprite): Sprite | undefined => {
    const children = within.drawOrder
    for (let i = children.length - 1; i >= 0; i--) {
      if (!isSeen(children[i])) continue
      const isIt = children[i].name === name || wordsOf(children[i]) === name
      const found = isIt ? children[i] : find(name, children[i])
      if (found) return found
    }
    return undefined
  }

  const all = (name: string, within: Sprite): Sprite[] =>
    within.drawOrder.filter(isSeen).flatMap(child => (child.name === name ? child : all(name, child)))

  // "btn_get#1" is the second of that name, in the order of drawing.
  const step = (name: string, within: Sprite): Sprite | undefined => {
    const counted = /^(\w+)#(\d+)$/.exec(name)
    return counted ? all(counted[1], within)[Number(counted[2])] : find(name, within)
  }

  // "entrance_tasks > img_point" is the one within the other.
  const follow = (path: string): Sprite | undefined =>
    path.split(' > ').reduce<Sprite | undefined>((within, name) => within && step(name, within), stage)

  const texts = (sprite: Sprite): string[] => [
    ...(wordsOf(sprite) ? [wordsOf(sprite)] : []),
    ...sprite.drawOrder.filter(isSeen).flatMap(texts),
  ]

  const lines = (sprite: Sprite, indent: string): string[] => {
    const line = [sprite.name, wordsOf(sprite) && JSON.stringify(wordsOf(sprite))].filter(Boolean).join(' ')
    const inner = line ? `${indent}  ` : indent
    return [
      ...(line ? [indent + line] : []),
      ...sprite.drawOrder.filter(isSeen).flatMap(child => lines(child, inner)),
    ]
  }

  return {
    place(name) {
      const sprite = follow(name)
      if (!sprite) return undefined
      const point = {
        x: sprite.width / 2,
        y: sprite.height / 2,
        set(x: number, y: number) {
          this.x = x
          this.y = y
          return this
        },
      }
      sprite.localToGlobal(point as Point)
      return [point.x, point.y]
    },
    isSpringing(name) {
      for (let sprite = follow(name); sprite; sprite = sprite.parent ?? undefined)
        if (sprite.name.startsWith('View') && !sprite.touchable) return true
      return false
    },
    isOnTop(name) {
      const view = follow(name)
      const views = view?.parent?.drawOrder.filter(one => isSeen(one) && one.name.startsWith('View'))
      return !!views && views.at(-1) === view
    },
    text(name) {
      const sprite = follow(name)
      return sprite && texts(sprite).join('\n')
    },
    screen: () => lines(stage, '').join('\n'),
  }
}
