import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import {
  CellCount,
  CellPicture,
  ClaimedMark,
  ClaimGlow,
  paleWhenClaimed,
  QualityFrame,
  trackStates,
} from '../theme/cells'
import { itemKinds } from '../theme/pages'
import { Body, Count } from '../theme/texts'

const open = { bubble: 'open' }

/** Reward for a number of wins, with a bubble that shows it large. */
export const ItemWinPrize = component(
  {
    width: 120,
    height: 136,
    controllers: {
      state: trackStates,
      type: itemKinds,
      bubble: ['closed', 'open'],
      line: ['line to the next', 'end of the row'],
    },
    sample: [
      { pages: { state: 'claimed' } },
      { pages: { state: 'can be claimed' } },
      { pages: { bubble: 'open', line: 'end of the row' } },
    ],
  },
  <>
    <graph
      left={80}
      right={-20}
      top={42}
      height={10}
      color={theme.colours.bar[1]}
      show={{ line: 'line to the next' }}
    />
    <stack left={14} top={0} width={theme.cell.size} height={theme.cell.size}>
      <ClaimGlow />
      <QualityFrame />
      <CellPicture name="loader_icon" sample={icon('wrapped-gift')} on={paleWhenClaimed} />
      <CellCount />
      <ClaimedMark />
    </stack>
    <Count
      name="txt_win"
      sample={['3胜', '3 wins']}
      align="center"
      left={0}
      right={0}
      bottom={4}
      height={30}
      show={{ bubble: 'closed' }}
    />
    <image left={0} right={0} top={0} height={104} src={bubble('light')} show={open} />
    <loader
      name="loader_bubble"
      center="x"
      top={6}
      width={84}
      height={72}
      sample={icon('wrapped-gift', 92)}
      show={open}
    />
    <Body
      name="txt_bubble_num"
      size={20}
      align="center"
      sample="x12"
      left={6}
      right={6}
      top={74}
      height={26}
      show={open}
    />
    <Count
      name="txt_bubble_win"
      sample={['3胜', '3 wins']}
      align="center"
      left={0}
      right={0}
      bottom={0}
      height={28}
      show={open}
    />
    <graph name="click" fill />
  </>,
)
