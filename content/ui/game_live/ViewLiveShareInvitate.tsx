import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemLiveShareInvitate } from './ItemLiveShareInvitate'

export const ViewLiveShareInvitate = component(
  { width: 580, height: 570 },
  <Panel fill title={['邀请观众', 'Play with a viewer']}>
    <list
      name="listLiveShareInvitate"
      of={ItemLiveShareInvitate}
      selection="none"
      scroll={false}
      gap={8}
      grow={1}
      sample={3}
    />
  </Panel>,
)
