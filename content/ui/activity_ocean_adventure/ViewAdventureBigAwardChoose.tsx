import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemAdventureBigAwardChoose } from './ItemAdventureBigAwardChoose'

/** The wishes to choose from. */
export const ViewAdventureBigAwardChoose = component(
  { width: 590, height: 820 },
  <Panel fill title={['选择心愿', 'Make a wish']}>
    <list
      name="list_wish"
      of={ItemAdventureBigAwardChoose}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      sample={5}
    />
  </Panel>,
)
