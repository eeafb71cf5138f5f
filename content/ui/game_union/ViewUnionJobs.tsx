import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemUnionJob } from './ItemUnionJob'

/** The jobs that a member can be given. */
export const ViewUnionJobs = component(
  { width: 590 },
  <Panel width={590} titleName="txt_title" sample="小火龙勇士">
    <list
      name="list_job"
      of={ItemUnionJob}
      gap={10}
      align="center"
      selection="none"
      grow={1}
      height={332}
      sample={3}
    />
  </Panel>,
)
