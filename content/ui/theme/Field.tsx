import type { InputProps } from '#views'
import { card } from '../../art/frames'
import { theme } from '../../theme'

/** A line that the player writes in. */
export const Field = ({ grow, height = 76, ...input }: InputProps) => (
  <stack grow={grow} height={height}>
    <image fill src={card('lit')} />
    <input
      left={20}
      right={20}
      top={input.several ? 14 : 4}
      bottom={8}
      size={30}
      color={theme.colours.ink}
      {...input}
    />
  </stack>
)
