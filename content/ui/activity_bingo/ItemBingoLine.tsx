import { component } from '#views'
import { theme } from '../../theme'
import { PrizeSlot, trackStates } from '../theme/cells'
import { turnUp } from './ItemBingoCell'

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
    <PrizeSlot />
    <graph name="click" fill />
  </>,
)
