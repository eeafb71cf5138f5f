import { button } from '#views'
import { theme } from '../../theme'

/** The dot of one page; a tap turns to it. */
export const ItemHeroInfoPoint = button(
  { width: 40, height: 28, mode: 'radio' },
  <>
    <graph center shape="ellipse" width={14} height={14} color={theme.colours.line} />
    <graph
      center
      shape="ellipse"
      width={18}
      height={18}
      color={theme.tints.blue[1]}
      show={{ button: 'on' }}
    />
  </>,
)
