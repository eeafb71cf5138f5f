import { component } from '#views'
import { groove } from '../../art/frames'
import { Panel } from '../theme/Panel'
import { ItemAreaButton } from './ItemAreaButton'

/** The entrances that have no place on the home page itself. */
export const ViewGiftButton = component(
  { width: 600, height: 398 },
  <Panel fill tint="gold" titleName="txt_title" title={['更多', 'More']}>
    <column grow={1} padding={6}>
      <image fill src={groove()} />
      <list
        name="list_btn"
        of={ItemAreaButton}
        layout="grid"
        gap={[18, 13]}
        padding={[14, 4, 12, 4]}
        selection="none"
        grow={1}
        sample={7}
      />
    </column>
  </Panel>,
)
