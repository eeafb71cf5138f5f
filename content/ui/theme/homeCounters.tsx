import type { TextProps } from '#views'
import { Count } from './texts'

/** Six of them stand side by side above the line-up: a large picture, and below it one bar with one short text. */
export const COUNTER = { width: 98, height: 90 } as const

export const counterBar = { left: 0, top: 56, width: COUNTER.width, height: 34 } as const
const PICTURE = 58

/** In the middle, or on the left if something stands beside it. */
export const counterPicture = { left: (COUNTER.width - PICTURE) / 2, top: 0, width: PICTURE, height: PICTURE }
export const leftPicture = { ...counterPicture, left: 2 }
/** Smaller and higher, so that a word has room between it and the bar. */
export const raisedPicture = { left: (COUNTER.width - 50) / 2, top: -14, width: 50, height: 50 }
/** Of the red point. */
export const counterCorner = { right: -5, top: -6 } as const

/** Within the bar's round ends. */
export const CounterText = (props: TextProps) => (
  <Count align="center" left={4} right={4} top={counterBar.top} height={counterBar.height - 1} {...props} />
)

/** Below a raised picture. */
export const CounterMark = (props: TextProps) => (
  <Count size={18} align="center" left={-2} right={-2} top={34} height={24} {...props} />
)
