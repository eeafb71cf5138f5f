import type { BoxProps } from '#views'
import { icon } from '../../art/icons'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { Body, Note } from './texts'

export const outcomes = ['open', 'won', 'lost']
/** With a page for a place that nobody has won yet: `UnknownContender` stands there. */
export const outcomesAndUnknown = [...outcomes, 'unknown']
export const whenKnown = { success: outcomes }

/** A player's figure with their head beside it, and under these name and guild: for `showContender`. */
export const Contender = ({ width, large, ...box }: BoxProps & { width: number; large?: boolean }) => (
  <column width={width} align="center" {...box}>
    <stack width={large ? 232 : 180} height={large ? 212 : 122}>
      <ItemRoleFigure
        name="item_role"
        scale={large ? 0.95 : 0.62}
        right={large ? -6 : -30}
        top={large ? 12 : -32}
      />
      <ItemHead name="item_head" left={0} bottom={8} />
    </stack>
    <Body name="txt_name" sample="GoldenDragon" size={22} align="center" width={width} height={28} />
    <Note name="txt_sociaty" sample="[Star Guild]" size={18} align="center" width={width} height={24} />
  </column>
)

export const WinnersCrown = (box: BoxProps) => (
  <image src={icon('crown', 48)} show={{ success: 'won' }} {...box} />
)

export const UnknownContender = ({ size, ...box }: BoxProps & { size: number }) => (
  <column align="center" show={{ success: 'unknown' }} {...box}>
    <image src={icon('bust-in-silhouette', size)} alpha={0.6} />
    <Note text={['待定', 'To be decided']} size={22} align="center" width={220} height={36} />
  </column>
)
