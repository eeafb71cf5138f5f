import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemADBoxInfo } from './ItemADBoxInfo'

/** Where videos are to be seen. Half a row tells that there are more. */
export const ViewADBoxInfo = component(
  { width: 580, height: 945 },
  <Panel fill title={['哪里有视频', 'Where to watch']} tint="purple">
    <list name="list_ad_box_info" of={ItemADBoxInfo} grow={1} gap={8} selection="none" sample={10} />
  </Panel>,
)
