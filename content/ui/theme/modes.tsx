import type { CommonProps, Label } from '#views'
import { plate } from '../../art/frames'
import type { Tint } from '../../theme'
import { Caption } from './texts'

export const MODE_HEIGHT = 108

/** A word on the upper edge of a battle button. */
export const ModeMark = ({ text, tint, ...props }: CommonProps & { text: Label; tint: Tint }) => (
  <stack top={-14} {...props}>
    <image fill src={plate(tint)} />
    <Caption text={text} size={19} margin={[4, 12, 8, 12]} />
  </stack>
)
