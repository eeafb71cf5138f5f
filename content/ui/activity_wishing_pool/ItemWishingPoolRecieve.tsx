import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ClaimedMark, ItemSlot, paleWhenClaimed } from '../theme/cells'
import { fadeOut } from '../theme/motion'

/** A prize that floats in the pool. */
export const ItemWishingPoolRecieve = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { state: ['plain', 'claimed'] },
    transitions: {
      pop: [
        { child: 'item', property: 'scale', ms: 250, from: [1, 1], to: [1.5, 1.5], ease: 'backOut' },
        { child: 'item', property: 'scale', at: 550, ms: 200, to: [1, 1] },
        { child: 'img_glow', property: 'alpha', ms: 150, from: [0], to: [1] },
        ...fadeOut({ child: 'img_glow', at: 500 }),
      ],
    },
  },
  <>
    <image name="img_glow" center src={glow()} width={300} height={300} alpha={0} />
    <ItemSlot on={paleWhenClaimed} />
    <ClaimedMark />
  </>,
)
