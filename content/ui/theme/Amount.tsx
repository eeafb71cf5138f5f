import type { BoxProps, CommonProps, Picture, SampleText } from '#views'
import { capsule } from '../../art/frames'
import { theme } from '../../theme'
import { Caption } from './texts'

interface AmountProps extends CommonProps, Pick<BoxProps, 'justify'> {
  /** Names of the text and of the picture, when code writes them. */
  text?: string
  icon?: string
  picture?: Picture
  sample?: SampleText
  size?: number
  color?: string
  /** On a dark holder, as wide as both. */
  held?: boolean
  /** How the text looks on the pages of a controller. */
  looks?: CommonProps['on']
}

/** A picture and its amount, side by side; they close up when the amount is short. */
export const Amount = ({
  text,
  icon,
  picture,
  sample,
  size = theme.text.body,
  color = theme.colours.white,
  held,
  looks,
  ...box
}: AmountProps) => (
  <row
    live
    hugs={held}
    height={held ? 44 : size * 1.5}
    gap={6}
    justify="center"
    padding={held ? [0, 16, 0, 8] : 0}
    {...box}
  >
    {held && <image fill src={capsule()} />}
    {icon ? (
      <loader name={icon} width={size * 1.4} height={size * 1.4} src={picture} sample={picture} />
    ) : (
      picture && <image src={picture} width={size * 1.4} height={size * 1.4} />
    )}
    <Caption name={text} sample={sample} size={size} color={color} on={looks} />
  </row>
)
