import { button } from '#views'
import { plate } from '../../art/frames'
import { Caption } from '../theme/texts'

/** The name of a board. */
export const ItemGuideMark = button(
  { width: 220, height: 44 },
  <>
    <image fill src={plate('blue')} />
    <Caption
      name="title"
      sample={['队友的棋盘', "Partner's board"]}
      size={22}
      left={8}
      right={8}
      top={2}
      bottom={6}
    />
  </>,
)
