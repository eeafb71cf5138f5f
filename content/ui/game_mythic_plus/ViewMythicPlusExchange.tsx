import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'
import { Panel } from '../theme/Panel'
import { ItemMythicPlusExchange } from './ItemMythicPlusExchange'

/** The mode's shop. */
export const ViewMythicPlusExchange = component(
  {},
  <Panel width={600} title={['秘境商店', 'Mythic shop']}>
    <Amount
      held
      width={200}
      alignSelf="center"
      icon="loader_icon"
      picture={icon('mythic-coin', 36)}
      text="txt_num"
      sample="200"
    />
    <list
      name="list_shop"
      of={ItemMythicPlusExchange}
      layout="grid"
      align="center"
      gap={8}
      selection="none"
      grow={1}
      height={520}
      sample={6}
    />
  </Panel>,
)
