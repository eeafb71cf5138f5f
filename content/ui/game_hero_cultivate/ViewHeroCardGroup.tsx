import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemHeroCardGroup } from './ItemHeroCardGroup'

/** Heroes that go well together. */
export const ViewHeroCardGroup = component(
  {},
  <Panel title="hero_team_ideas" width={612} padding={16}>
    <list name="list_group" of={ItemHeroCardGroup} gap={8} grow={1} height={696} sample={3} />
  </Panel>,
)
