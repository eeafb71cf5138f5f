import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { redPoint } from '../../art/marks'
import { theme } from '../../theme'
import { ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, trackStates } from '../theme/cells'

const { size } = theme.cell

/** One prize of a tier. */
export const ItemFundPrize = component(
  { width: size, height: size, controllers: { state: trackStates } },
  <>
    <ClaimGlow />
    <ItemSlot on={paleWhenClaimed} />
    <image fill src={cellHighlight()} show={{ state: 'can be claimed' }} />
    <image name="img_point" right={-8} top={-6} src={redPoint()} show={{ state: 'can be claimed' }} />
    <ClaimedMark />
    <graph name="click" fill />
  </>,
)
