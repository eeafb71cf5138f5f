import type { Children } from '#views'
import { rays } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ItemSlot } from './cells'

/** The prize of an invitation, large and in the light. */
export const ShownPrize = ({ name, children }: { name: string; children?: Children }) => (
  <stack height={220}>
    <image center src={rays(theme.tints.gold[1], 260)} />
    <ItemSlot name={name} scale={1.6} />
    {children}
  </stack>
)

/** Where the cards beside the road begin. */
export const ROADSIDE = 112
const GAP = 10

/** The road of trophies along the left edge. It fills the gap to the next row. */
export const Road = () => (
  <graph left={46} top={0} bottom={-GAP} width={14} color={theme.colours.night} touchable={false} />
)
