import { component } from '#views'
import { icon } from '../../art/icons'
import { TabList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemArtifactPreview } from './ItemArtifactPreview'

/** The artifacts of a job: the first one, and those that it awakens. */
export const ViewArtifactPreview = component(
  {},
  <Panel width={610} tint="purple" title={['神器', 'Artifacts']} gap={10}>
    <TabList titles={['common_all']} />
    <ItemArtifactPreview name="item_first" alignSelf="center" height={172} margin={[12, 0, 0, 0]} />
    <image src={icon('sparkles', 52)} alignSelf="center" />
    <list
      name="list_second"
      of={ItemArtifactPreview}
      layout="row"
      align="center"
      gap={4}
      selection="none"
      height={190}
      sample={5}
    />
    <Note text="trial_rule_artifacts" size={20} align="center" height={84} />
  </Panel>,
)
