import type { TextProps } from '#views'
import { theme } from '../../theme'

/** White stands on colour and gets its dark stroke by itself; ink stands on paper. */

const { colours, text } = theme

/** Name of a panel or page. */
export const Title = (props: TextProps) => (
  <text size={text.title} color={colours.white} align="center" valign="middle" {...props} />
)

/** White text on buttons, cards and dark ground. */
export const Caption = (props: TextProps) => (
  <text size={text.body} color={colours.white} align="center" valign="middle" {...props} />
)

/** Small white text on pictures: counts, levels, times. */
export const Count = (props: TextProps) => (
  <text size={text.small} color={colours.white} align="right" valign="middle" {...props} />
)

/** Heading on paper. */
export const Heading = (props: TextProps) => <text size={28} color={colours.ink} valign="middle" {...props} />

/** Sentences on paper. */
export const Body = (props: TextProps) => (
  <text size={text.body} color={colours.ink} valign="middle" {...props} />
)

/** Sentences in the middle of a dialog: they take the height that they need, and keep their size if there is room. */
export const Sentences = (props: TextProps) => (
  <richtext
    size={28}
    color={colours.ink}
    align="center"
    alignSelf="center"
    fit="height"
    most={230}
    width={490}
    lineGap={8}
    {...props}
  />
)

/** What matters less, on paper. */
export const Note = (props: TextProps) => (
  <text size={text.small} color={colours.inkSoft} valign="middle" {...props} />
)

/** What matters less, on dark ground. */
export const Quiet = (props: TextProps) => (
  <text size={text.small} color={colours.mist} valign="middle" {...props} />
)

/** A price or count that falls short. Bright enough for buttons and dark ground. */
export const Lacking = ({ size = text.body, ...props }: TextProps) => (
  <text
    size={size}
    color={colours.lacking}
    stroke={[Math.round((size / text.button) * text.stroke), colours.ink]}
    align="center"
    valign="middle"
    {...props}
  />
)
