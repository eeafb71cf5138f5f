import { browser } from '@/engine/browser'
import type { Handler } from '@/engine/Callback'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { TextSprite } from '@/engine/TextSprite'
import { labels, say } from './openingTexts'

const WIDTH = 500
const HEIGHT = 150
const GAP = 20

/** The server has another build by now. Its files are not this page's, which has to load anew. */
let isOutdated = false

/**
 * Says why the game can't go on, mostly because files did not come; a tap tries again. It stands above everything
 * and needs no package and no table, which may be just what is missing. Files that are gone since an update never come: then
 * the tap gets the new version.
 */
export function askAgain(again: Handler, reason = say(labels.failed)): Sprite {
  const box = tapAway('btn_again', reason, say(labels.again), () => (isOutdated ? browser.reload() : again()))
  const tell = (): void => {
    if (!isOutdated) return
    for (const [name, label] of [
      ['txt_failed', labels.newVersion],
      ['txt_again', labels.update],
    ] as const)
      (box.getChildByName(name) as TextSprite).text = say(label)
  }
  tell()
  void browser.isOutdated().then(answer => {
    isOutdated ||= answer
    if (!box.destroyed) tell()
  })
  return box
}

/** Such a box for any sentence. A tap takes it away. */
export function tapAway(name: string, reason: string, answer: string, then?: Handler): Sprite {
  const box = new Sprite().size(WIDTH, HEIGHT)
  box.name = name
  box.graphics.rect(0, 0, WIDTH, HEIGHT, { color: '#0d1533', opacity: 0.92, line: [4, '#5aa2ff'] }, 30)
  const add = (name: string, words: string, y: number, size: number, color: string): void => {
    const text = new TextSprite({ size, color, align: 'center', valign: 'middle', fit: 'shrink' })
    text.name = name
    text.text = words
    box.addChild(text.pos(GAP, y)).size(WIDTH - 2 * GAP, 60)
  }
  add('txt_failed', reason, 14, 26, '#ffffff')
  add('txt_again', answer, 76, 32, '#ffe07a')
  stage.addChild(box)
  box.centerX = box.centerY = 0
  return box.on('click', box, () => {
    box.destroy()
    then?.()
  })
}
