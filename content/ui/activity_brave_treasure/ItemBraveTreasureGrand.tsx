import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'

/** A grand prize that flies out of the showcase. */
export const ItemBraveTreasureGrand = component(
  { width: 110, height: 110 },
  <>
    <image center src={glow()} width={220} height={220} />
    <loader name="loader_icon" fill sample={icon('dagger', 76)} />
  </>,
)
