import { component } from '#views'
import { theme } from '../../theme'
import { ItemGuideMark } from './ItemGuideMark'

/** Tells a newcomer whose board is whose. Code puts each mark on its board. */
export const ViewCooperationGuideMarks = component(
  { ...theme.stage, passThrough: true },
  <>
    <ItemGuideMark name="mark_me" title={['你的棋盘', 'Your board']} left={210} top={700} touchable={false} />
    <ItemGuideMark
      name="mark_other"
      title={['队友的棋盘', "Partner's board"]}
      left={210}
      top={300}
      touchable={false}
    />
  </>,
)
