import { component } from '#views'
import { ItemHead } from '../basic_component/ItemHead'
import { Body, Note } from '../theme/texts'

export const ItemRole = component(
  { width: 140, height: 140 },
  <column fill align="center">
    <ItemHead name="item_head" />
    <Body
      name="txt_name"
      sample="GoldenDragon"
      size={19}
      align="center"
      width={136}
      height={28}
      margin={[4, 0, 0, 0]}
    />
    <Note name="txt_sociaty" sample="[Star Guild]" size={18} align="center" width={136} height={24} />
  </column>,
)
