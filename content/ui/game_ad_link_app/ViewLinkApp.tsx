import { component } from '#views'
import { card } from '../../art/frames'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** Keeps a place free for the host's banner. */
export const ViewLinkApp = component(
  { width: 600, height: 360 },
  <Panel fill title={['推荐', 'Recommended']}>
    <stack grow={1}>
      <image name="baseImg" src={card('dull')} left={8} right={8} top={0} bottom={0} />
      <Note text={['加载中…', 'Loading…']} align="center" center width={400} height={40} />
    </stack>
  </Panel>,
)
