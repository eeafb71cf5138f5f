import { STAGE, TALLEST } from '../src/engine/stageSize'

/** The look in numbers: what every picture and view is composed from. Lengths are points. */
export const theme = {
  stage: STAGE,
  /** The height of the stage on the tallest screens. */
  tallest: TALLEST,
  colours: {
    ink: '#20304f',
    inkSoft: '#5c6b8a',
    night: '#182348',
    nightDeep: '#0d1533',
    paper: '#f3f6fd',
    paperEdge: '#dfe8f8',
    line: '#b9c8e6',
    white: '#ffffff',
    /** Quiet text on dark ground. */
    mist: '#aebbe6',
    redPoint: '#ff3b30',
    lacking: '#ff7566',
    bar: ['#31498f', '#1d2c5e'],
  },
  /** What can be pressed or filled. Green goes on, gold is worth something, blue is neutral or chosen, navy not
   * chosen, red closes or destroys, grey can't be had yet. Each: top, body, lip. */
  tints: {
    blue: ['#5aa2ff', '#2f6fe4', '#1d4aa8'],
    green: ['#8be36a', '#46b53a', '#2a7f28'],
    gold: ['#ffe07a', '#ffb62e', '#c27a0c'],
    red: ['#ff8a7a', '#ec4b3f', '#a62a24'],
    navy: ['#5a73bd', '#3d549a', '#26356b'],
    grey: ['#c3cbdb', '#98a3b9', '#6c778e'],
    purple: ['#c98bff', '#8f45e0', '#5f27a4'],
  },
  /** The colour of a card tells its quality, everywhere. */
  quality: {
    none: '#7d8bad',
    white: '#8fa6c9',
    green: '#55c46a',
    blue: '#3f8cff',
    purple: '#a35bf0',
    orange: '#ff9a1f',
    red: '#ff4d6d',
    'sky blue': '#27c3e8',
  },
  button: { height: 76, small: 58, radius: 20, outline: 3, lip: 9, gloss: 0.28 },
  cell: { size: 92, radius: 18, outline: 3, lip: 8 },
  panel: { radius: 30, outline: 4, shadow: 10, head: 84 },
  text: { title: 40, button: 30, body: 26, small: 21, least: 18, stroke: 5 },
  touch: { least: 58 },
} as const

export type Tint = keyof typeof theme.tints
export type Quality = keyof typeof theme.quality
