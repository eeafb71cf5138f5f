import type { Picture } from '#views'
import { theme } from '../theme'
import { gradient, picture } from './svg'

type Sex = 'man' | 'woman'

const edge = `stroke="${theme.colours.night}" stroke-width="2.5" stroke-linejoin="round" stroke-linecap="round"`
const skin = `fill="url(#skin)" ${edge}`
const pair = (shape: string) => `${shape}<g transform="translate(140 0) scale(-1 1)">${shape}</g>`

/** Of a figure that is 140 by 190, drawn twice as large so that the closet can enlarge it. */
const drawn = (key: string, height: number, parts: readonly string[]): Picture =>
  picture(
    key,
    280,
    2 * height,
    [
      `<defs>${gradient('skin', '#ffe3c4', '#ffc79a')}${gradient('hair', '#9a623c', '#63391f')}</defs>`,
      `<g transform="scale(2)">${parts.join('')}</g>`,
    ].join(''),
  )

const [, tunic] = theme.tints.red
const leather = '#8a5a34'

/** The player's body in the plain clothes of a beginner. What is worn comes between it and the head, and covers them. */
export const roleBody = (sex: Sex): Picture =>
  drawn(`role-body-${sex}`, 190, [
    sex === 'woman' ? pair(`<path d="M36 50C20 62 22 92 15 110q14 6 30-6z" fill="url(#hair)" ${edge}/>`) : '',
    pair(`<rect x="53" y="140" width="14" height="34" rx="7" ${skin}/>`),
    pair(`<path d="M53 159h14v8a7 7 0 0 1-14 0z" fill="${leather}" ${edge}/>`),
    pair(`<path d="M53 107 33 128a7 7 0 0 0 10 10l14-14z" ${skin}/>`),
    `<path d="M52 132h36v22H72l-2-6-2 6H52z" fill="${theme.tints.navy[0]}" ${edge}/>`,
    `<rect x="51" y="98" width="38" height="42" rx="11" fill="${tunic}" ${edge}/>`,
    `<path d="M52 127h36v7H52z" fill="${leather}" ${edge}/><rect x="65.5" y="125.5" width="9" height="10" rx="2.5" fill="${theme.tints.gold[0]}" ${edge}/>`,
  ])

export const HEAD_HEIGHT = 106
export const roleHead = (sex: Sex): Picture =>
  drawn(`role-head-${sex}`, HEAD_HEIGHT, [
    pair(`<circle cx="33" cy="72" r="7" ${skin}/>`),
    `<ellipse cx="70" cy="66" rx="37" ry="36" ${skin}/>`,
    `<path d="M32 66C27 14 113 14 108 66 100 60 96 52 94 46 82 56 60 56 48 47 44 56 39 62 32 66z" fill="url(#hair)" ${edge}/>`,
    pair(
      `<ellipse cx="55" cy="72" rx="4.5" ry="6" fill="${theme.colours.night}"/><circle cx="56" cy="69.5" r="1.7" fill="#fff"/>`,
    ),
    sex === 'woman' ? pair(`<path d="M52.5 67.5q-3.5 0-5.5-3" fill="none" ${edge}/>`) : '',
    pair('<ellipse cx="45" cy="84" rx="6" ry="3.5" fill="#ff8a7a" opacity=".55"/>'),
    `<path d="M63 87q7 7 14 0" fill="none" ${edge}/>`,
  ])
