import { component } from '#views'
import { card } from '../../art/frames'
import { Panel } from '../theme/Panel'

/** Keeps a place free for the host's banner. */
export const ViewLinkApp = component(
  { width: 600, height: 360 },
  <Panel fill title={['推荐', 'Recommended']}>
    <image name="baseImg" src={card('dull')} width={520} grow={1} />
  </Panel>,
)
