import { component } from '#views'
import { glow, groundShadow } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { Caption } from '../theme/texts'
import { ItemEquipment } from './ItemEquipment'

const Slots = ({ positions }: { positions: readonly number[] }) => (
  <column gap={10}>
    {positions.map(position => (
      <ItemEquipment name={`ItemEquipment${position}`} />
    ))}
  </column>
)

/** The figure in the light, between its six slots. */
export const ItemClosetStage = component(
  { width: 608, height: 410 },
  <row fill justify="between" align="center">
    <stack center width={368} height={410}>
      <image center src={glow(theme.tints.purple[0])} width={460} height={460} />
      <image center="x" top={326} src={groundShadow(220)} />
      <ItemRoleFigure name="item_role" center="x" top={104} scale={1.8} />
      <Caption name="txt_name" sample="Great Magician" size={28} left={0} right={0} bottom={0} height={40} />
    </stack>
    <Slots positions={[1, 2, 3]} />
    <Slots positions={[4, 5, 6]} />
  </row>,
)
