import { component, type Step } from '#views'
import { theme } from '../../theme'
import { atChatPlace, battleBars, chatPlaces } from '../theme/battle'
import { fadeOut, popIn } from '../theme/motion'
import { ButtonExpression } from './ButtonExpression'
import { PanelChatWord } from './PanelChatWord'
import { PanelExpressionList } from './PanelExpressionList'
import { PanelExpressShow } from './PanelExpressShow'

const READ_MS = 1600
const open = { show_expressionList: 'list open' }
const own = { left: 12, bottom: battleBars.bottom + 56, touchable: false, hidden: true }
const other = { left: 12, top: battleBars.top + 6, touchable: false, hidden: true }

const appear = (child: string): Step[] => [
  { child, property: 'visible', ms: 0, to: [1] },
  ...popIn({ child }),
]
const stay = (child: string): Step[] => [
  ...appear(child),
  { child, property: 'alpha', at: READ_MS, ms: 0, to: [1] },
]
const vanish = (child: string): Step[] => [
  ...fadeOut({ child }),
  { child, property: 'visible', at: 240, ms: 0, to: [0] },
]

/** What the players say to each other, each beside their own bar, and the list to pick from. */
export const ViewPvePlayChat = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: { show_expressionList: ['list closed', 'list open'], chat: chatPlaces },
    transitions: {
      show_chatWord_me: stay('panel_chatWord_me'),
      hide_chatWord_me: vanish('panel_chatWord_me'),
      show_chatWord_other: stay('panel_chatWord_other'),
      hide_chatWord_other: vanish('panel_chatWord_other'),
      show_expression_me: appear('panel_expressShow_me'),
      hide_expression_me: vanish('panel_expressShow_me'),
      show_expression_other: appear('panel_expressShow_other'),
      hide_expression_other: vanish('panel_expressShow_other'),
    },
    sample: { pages: open },
  },
  <>
    <PanelExpressShow name="panel_expressShow_me" {...own} />
    <PanelExpressShow name="panel_expressShow_other" {...other} />
    <PanelChatWord name="panel_chatWord_me" {...own} left={140} />
    <PanelChatWord name="panel_chatWord_other" {...other} left={140} />
    <ButtonExpression name="btn_expression" left={164} bottom={battleBars.bottom - 8} on={atChatPlace} />
    <graph name="panel_expression" fill show={open} />
    {/* Over the own cards, which take no taps meanwhile: the board stays in sight. */}
    <PanelExpressionList name="panel_expressionList" center="x" bottom={0} show={open} />
  </>,
)
