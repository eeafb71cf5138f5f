import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemUnionMember } from './ItemUnionMember'

/** Who has not cut the price yet. */
export const ViewUnionBargainInfo = component(
  { width: 590, height: 760, controllers: { is_allBargain: ['all have cut', 'some have not'] } },
  <Panel fill title={['未砍价成员', 'Yet to cut']}>
    <list name="list_log" of={ItemUnionMember} grow={1} gap={8} align="center" selection="none" sample={3} />
    <Empty
      picture="party-popper"
      text={['所有成员都已砍价', 'Everyone has cut the price']}
      show={{ is_allBargain: 'all have cut' }}
    />
  </Panel>,
)
