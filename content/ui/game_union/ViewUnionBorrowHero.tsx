import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemUnionBorrowHero } from './ItemUnionBorrowHero'

/** The heroes that guild mates lend. */
export const ViewUnionBorrowHero = component(
  { width: 590, height: 740, controllers: { state: ['heroes', 'none'] } },
  <Panel fill title={['借用英雄', 'Borrow a hero']}>
    <list
      name="hero_list"
      of={ItemUnionBorrowHero}
      layout="grid"
      gap={8}
      grow={1}
      selection="none"
      sample={7}
      show={{ state: 'heroes' }}
    />
    <Empty picture="handshake" text="txt_no_hero_borrow_msg" show={{ state: 'none' }} />
  </Panel>,
)
