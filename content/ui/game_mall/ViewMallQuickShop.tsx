import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemMallWare } from './ItemMallWare'

/** Diamonds for whoever has run short of them. */
export const ViewMallQuickShop = component(
  { width: 624, height: 748 },
  <Panel fill title={['获取钻石', 'Get diamonds']} tint="purple" padding={[16, 6, 16, 6]}>
    <list
      name="list_diamond"
      of={ItemMallWare}
      layout="grid"
      gap={[12, 6]}
      align="center"
      selection="none"
      grow={1}
      sample={7}
    />
  </Panel>,
)
