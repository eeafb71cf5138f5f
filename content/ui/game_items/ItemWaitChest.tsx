import { component } from '#views'
import { icon } from '../../art/icons'
import { CellCount } from '../theme/cells'
import { Caption } from '../theme/texts'

/** A chest that will be opened next. Its name is a picture, if it has one. */
export const ItemWaitChest = component(
  {
    width: 120,
    height: 96,
    controllers: { moreNum: ['one', 'several'] },
    sample: { pages: { moreNum: 'several' } },
  },
  <column align="center">
    <stack width={84} height={70}>
      <loader name="loader_icon" fill sample={icon('wrapped-gift')} />
      <CellCount sample="x3" right={0} bottom={0} show={{ moreNum: 'several' }} />
    </stack>
    <stack width={120} height={26}>
      <Caption name="txt_name" sample={['黄金宝箱', 'Golden Chest']} size={18} fill />
      <loader name="loader_name" fill />
    </stack>
  </column>,
)
