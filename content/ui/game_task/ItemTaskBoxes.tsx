import { component } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemTaskStep } from './ItemTaskStep'

/** The points of the day, and the boxes that they open. */
export const ItemTaskBoxes = component(
  { width: 540, height: 152 },
  <Card row fill look="warm" gap={14} padding={[14, 14, 14, 18]}>
    <column grow={1} gap={8}>
      <row gap={4}>
        <image src={icon('fire', 48)} />
        <Heading text="item_name_611001" size={26} grow={1} height={40} />
      </row>
      <ProgressCommon name="progress_box" width={184} height={32} sample={{ title: '60/120' }} />
    </column>
    <list
      name="list_box"
      of={ItemTaskStep}
      layout="row"
      scroll={false}
      gap={10}
      selection="none"
      width={308}
      height={124}
      sample={3}
    />
  </Card>,
)
