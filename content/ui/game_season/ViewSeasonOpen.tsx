import { component } from '#views'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemSeasonStatue } from './ItemSeasonStatue'

/** The statues and the best prizes of a season. */
export const ViewSeasonOpen = component(
  { width: 590, height: 820 },
  <Panel fill tint="purple" head={<loader name="loader_name" height={60} />}>
    <list
      name="list_statue"
      of={ItemSeasonStatue}
      layout="grid"
      gap={[12, 40]}
      align="center"
      selection="none"
      grow={1}
      sample={4}
    />
    <Heading text="UI_describe_120" align="center" />
    <DropList align="center" />
  </Panel>,
)
