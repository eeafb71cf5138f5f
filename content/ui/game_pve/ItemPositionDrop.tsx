import { component } from '#views'
import { squareLight } from '../../art/pieces'
import { theme } from '../../theme'

const { size, radius } = theme.cell

/** A square that takes a hero dragged onto it; lit while the carried one may go there. */
export const ItemPositionDrop = component(
  {
    width: size,
    height: size,
    controllers: { light: ['plain', 'lit'] },
    sample: { pages: { light: 'lit' } },
  },
  <>
    <graph name="item_drop" fill shape="rect" radius={radius} color={theme.colours.white} hidden />
    <image center src={squareLight(theme.tints.blue[0])} show={{ light: 'lit' }} touchable={false} />
  </>,
)
