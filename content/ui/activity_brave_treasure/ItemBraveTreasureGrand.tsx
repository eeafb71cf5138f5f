import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { cell, cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { CellPicture } from '../theme/cells'

/** A grand prize that flies out of the showcase. Ten of them have room beside each other. */
export const ItemBraveTreasureGrand = component(
  { width: 84, height: 84 },
  <>
    <image center src={glow()} width={150} height={150} />
    <image fill src={cell('orange')} />
    <CellPicture name="loader_icon" sample={icon('dagger', 76)} />
    <image fill src={cellHighlight()} />
  </>,
)
