import { InputSprite } from '@/engine/InputSprite'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { TextSprite } from '@/engine/TextSprite'
import { ListBase } from '@/uikit/ListBase'

/** What nobody wrote: broken values, open places for values, keys of words. */
const NOT_WORDS = /\b(undefined|NaN|null|Infinity)\b|\{\w+\}|\[object|^[a-z]+(_\w+)+$/
const MARKS = /\[color=|<br>/
/** Rounding, and the room that no letter uses. */
const SLACK = 3
/** A smaller list may well stand empty. */
const LEAST_LIST = { width: 250, height: 230 }

type Box = readonly [left: number, top: number, right: number, bottom: number]

function boxOf(sprite: Sprite): Box {
  const { x: left, y: top } = sprite.localToGlobal(new Point(0, 0))
  const { x: right, y: bottom } = sprite.localToGlobal(new Point(sprite.width, sprite.height))
  return [left, top, right, bottom]
}

const overlap = (a: Box, b: Box): boolean => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3]

const seenIn = (parent: Sprite): Sprite[] =>
  parent.drawOrder.flatMap(one => (one.visible && one.alpha > 0 ? [one, ...seenIn(one)] : []))

const isSpeaking = (sprite: Sprite): sprite is TextSprite =>
  sprite instanceof TextSprite && sprite.text !== '' && !(sprite.parent instanceof InputSprite)

function flawOf({ text, rich, style, width, room, textWidth, textHeight }: TextSprite): string | undefined {
  if (NOT_WORDS.test(text) || (!rich && MARKS.test(text))) return 'is no text'
  const hasBox = style.fit !== 'grow' && style.fit !== 'height'
  return hasBox && (textWidth > width + SLACK || textHeight > room + SLACK) ? 'has no room' : undefined
}

/** What a careful eye would mind right now: texts that are none or have no room, and large lists without a row or a word. */
export function flawsIn(root: Sprite): string[] {
  const seen = seenIn(root)
  const texts = seen.filter(isSpeaking)
  const placeOf = (sprite: Sprite): string => {
    const names: string[] = []
    for (let at: Sprite | undefined = sprite; at && names.length < 4; at = at.parent)
      if (at.name) names.unshift(at.name)
    return names.join(' > ')
  }
  const isMute = (sprite: Sprite): boolean => {
    const list = sprite.owner
    if (!(list instanceof ListBase) || list.itemCount) return false
    if (sprite.width < LEAST_LIST.width || sprite.height < LEAST_LIST.height) return false
    return !texts.some(text => overlap(boxOf(text), boxOf(sprite)))
  }
  return [
    ...texts.flatMap(text => {
      const flaw = flawOf(text)
      return flaw ? `${placeOf(text)}: "${text.text}" ${flaw}` : []
    }),
    ...seen.filter(isMute).map(list => `${placeOf(list)}: is empty without a word`),
  ]
}
