import { component } from '#views'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'

export const grandPrize = (scale = 1) => {
  const size = Math.round(theme.cell.size * scale)
  return component(
    { width: size, height: size, controllers: { state: ['hidden', 'found', 'on a later floor'] } },
    <stack fill>
      <ItemSlot
        center
        scale={scale}
        on={{ state: { found: { alpha: 0.45 }, 'on a later floor': { alpha: 0.45 } } }}
      />
      <image center src={done(Math.round(44 * scale))} show={{ state: 'found' }} />
    </stack>,
  )
}

/** A grand prize of the floor, ticked once it is found. */
export const ItemGrandPrize = grandPrize()
