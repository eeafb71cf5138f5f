import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'
import { Panel } from '../theme/Panel'
import { GoodsShelf } from '../theme/shelves'

export const ViewGodAndDevilShop = component(
  { width: 616, height: 750 },
  <Panel fill title={['神羽兑换', 'Feather exchange']} tint="gold" padding={[12, 4, 12, 4]} gap={10}>
    <Amount
      held
      width={200}
      alignSelf="center"
      icon="loader_icon"
      picture={icon('divine-feather', 36)}
      text="txt_num"
      sample="200"
    />
    <GoodsShelf name="list_shop" gap={4} />
  </Panel>,
)
