import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemUnionFlag } from './ItemUnionFlag'

export const ViewOthersUnionFlag = component(
  { width: 590 },
  <Panel width={590} title={['选择旗帜', 'Choose a flag']}>
    <list
      name="list_flag"
      of={ItemUnionFlag}
      layout="grid"
      gap={12}
      align="center"
      selection="none"
      grow={1}
      height={436}
      sample={12}
    />
  </Panel>,
)
