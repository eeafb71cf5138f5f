import { component } from '#views'
import { ItemNameCell } from '../basic_component/ItemNameCell'
import { Panel } from '../theme/Panel'

/** Small list of items under a title. */
export const ViewItemListTips = component(
  { width: 540, height: 480 },
  <Panel fill titleName="txt_title" sample={['可能获得', 'You may get']}>
    <list
      name="list_item"
      of={ItemNameCell}
      layout="grid"
      gap={[10, 4]}
      align="center"
      selection="none"
      grow={1}
      sample={8}
    />
  </Panel>,
)
