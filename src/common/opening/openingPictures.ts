import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { say } from './openingTexts'

export interface Film {
  /** Its picture and its atlas, without their endings. */
  readonly sheet: string
  readonly prefix: string
  readonly frames: number
  readonly x: number
  readonly y: number
}

const FILMS: readonly Film[] = [
  { sheet: 'load/res', prefix: '1_', frames: 21, x: 182, y: 361 },
  { sheet: 'load/comp', prefix: '0_', frames: 9, x: 170, y: 580 },
]

/** What the loading screen is made of on this host and in this language: its files, and films that come later. */
export function openingPictures() {
  const isToutiao = PageGlobals.get__isToutiao()
  const { onAlipayMiniGame, isConchApp } = browser
  const pictures = {
    scene: isToutiao
      ? 'load/h5-31111333-toutiao.jpg'
      : say(['load/h5-31111333.jpg', 'load/h5-31111333_en.jpg']),
    groove: onAlipayMiniGame ? 'load/aocao.png' : 'load/经验凹槽.png',
    bar: onAlipayMiniGame ? 'load/tiao.png' : 'load/经验条.png',
    hintMark: 'load/tishi.png',
    clearing: say(['load/font_qhc.png', 'load/font_qhc_en.png']),
    strip: 'load/3_03.png',
    notice: say([
      isConchApp ? 'load/plate_number_app.png' : 'load/plate_number.png',
      'load/plate_number_en.png',
    ]),
  }
  return { ...pictures, films: isToutiao ? [] : FILMS, files: Object.values(pictures) }
}
