import { gradient, picture, rect } from '../../art/svg'
import { theme } from '../../theme'

const { night } = theme.colours

const wheel = (x: number): string =>
  `<circle cx="${x}" cy="424" r="32" fill="#39425c" stroke="${night}" stroke-width="4"/><circle cx="${x}" cy="424" r="13" fill="#ffb62e" stroke="${night}" stroke-width="3"/>`

/** A goods wagon on its rail, open at the side. */
export const wagon = () =>
  picture(
    'train-wagon',
    608,
    470,
    `<defs>${gradient('wall', '#e2574c', '#a62a24')}</defs>` +
      rect({ x: 0, y: 454, width: 608, height: 14, radius: 7 }, night) +
      rect({ x: 3, y: 457, width: 602, height: 6, radius: 3 }, '#aebbe6') +
      rect({ x: 0, y: 372, width: 608, height: 20, radius: 10 }, night) +
      rect({ x: 24, y: 8, width: 560, height: 410, radius: 26 }, night) +
      rect({ x: 28, y: 12, width: 552, height: 402, radius: 22 }, 'url(#wall)') +
      rect({ x: 48, y: 26, width: 512, height: 378, radius: 18 }, '#4a1d1d') +
      rect({ x: 12, y: 0, width: 584, height: 22, radius: 11 }, night) +
      rect({ x: 16, y: 3, width: 576, height: 14, radius: 7 }, '#ffb62e') +
      [96, 170, 438, 512].map(x => wheel(x)).join(''),
  )

/** It points up, and turns around its middle. */
export const cannon = () =>
  picture(
    'train-cannon',
    150,
    150,
    `<g stroke="${night}" stroke-width="4"><path d="M56 16h38l8 66h-54z" fill="#5a73bd"/><rect x="49" y="3" width="52" height="20" rx="8" fill="#ffb62e"/><circle cx="75" cy="80" r="38" fill="#3d549a"/><circle cx="75" cy="80" r="15" fill="#ffe07a"/></g>`,
  )
