import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'
import { Quiet } from '../theme/texts'

/** One duplicate, and what it was turned into. */
export const ItemCompensateRowOne = component(
  { width: 560, height: 56 },
  <row padding={[0, 12, 0, 24]}>
    <image fill src={capsule()} />
    <Quiet
      name="txt_name"
      sample={['小猫头像已拥有，转化为', 'Cat Portrait is already owned, turned into']}
      grow={1}
      height={48}
    />
    <Amount icon="loader_icon" text="txt_value" picture={icon('gem-stone')} sample="50" width={110} />
  </row>,
)
