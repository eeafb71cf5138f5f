import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { redPoint } from '../../art/marks'
import { theme } from '../../theme'
import { ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, trackStates } from '../theme/cells'
import { turnUp } from './ItemBingoCell'

const due = { show: { state: 'can be claimed' }, touchable: false }

/** The prize of a line, or of so many draws. */
export const ItemBingoLine = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { state: trackStates },
    transitions: {
      show: [{ child: 'item', property: 'scale', ms: 600, from: [1.7, 1.7], to: [1, 1], ease: 'backOut' }],
      hide: [turnUp('item')],
    },
    sample: trackStates.map(state => ({ pages: { state } })),
  },
  <>
    <ClaimGlow />
    <ItemSlot on={paleWhenClaimed} />
    <image fill src={cellHighlight()} {...due} />
    <image name="img_due" right={-6} top={-6} src={redPoint()} {...due} />
    <ClaimedMark />
    <graph name="click" fill />
  </>,
)
