import { component } from '#views'
import { icon } from '../../art/icons'
import { ProgressNum } from '../basic_component/ProgressNum'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** One way to earn medals. */
export const ItemUnionGainWay = component(
  { width: 540, height: 112 },
  <Card fill row padding={[8, 20, 16, 16]}>
    <image src={icon('sports-medal', 64)} />
    <column grow={1} gap={6}>
      <Body name="txt_gain_way_describe" sample="union_medal_way_victory" size={24} height={34} />
      <ProgressNum name="progress" width={420} />
    </column>
  </Card>,
)
