import type { Picture } from '#views'
import { land } from '../load/opening'
import { rays } from './backgrounds'
import { gradient, picture } from './svg'
import { gameName } from './titles'

const WIDTH = 640
const HEIGHT = 512
/** Where the castle stands on its land. */
const TOP = 404

/** A picture that is sent to friends: something great before the castle, whose middle is at 0, 0. */
export const shareCard = (key: string, thing: string): Picture =>
  picture(
    `share-${key}`,
    WIDTH,
    HEIGHT,
    `<defs>${gradient('heaven', '#3f7be6', '#8cc4ff', '#fff1cf')}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#heaven)"/>` +
      `<g transform="translate(0 ${-TOP})">${land()}</g>` +
      `<g transform="translate(70 40)">${rays('#ffe07a', 500).svg}</g>` +
      `<g transform="translate(320 280)">${thing}</g>` +
      `<g transform="translate(320 72) scale(.5)">${gameName(0, 20)}</g>`,
  )
