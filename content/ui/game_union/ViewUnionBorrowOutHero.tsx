import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { ItemSlot } from '../theme/cells'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemUnionBorrowHero } from './ItemUnionBorrowHero'
import { ItemUnionBorrowLog } from './ItemUnionBorrowLog'

/** The heroes that the player can lend, or the one that is out. */
export const ViewUnionBorrowOutHero = component(
  { width: 590, height: 860, controllers: { state: ['choice', 'lent'], time: ['running', 'over'] } },
  <Panel fill title={['出借英雄', 'Lend a hero']} gap={10}>
    <Note text="union_borrow_out_msg" align="center" height={56} />
    <stack grow={1}>
      <list
        name="hero_list"
        of={ItemUnionBorrowHero}
        layout="grid"
        gap={8}
        fill
        selection="none"
        sample={12}
        show={{ state: 'choice' }}
      />
      <column fill gap={12} show={{ state: 'lent' }}>
        <Card row look="warm" justify="between" padding={[16, 20, 24, 20]}>
          <ItemHeroIcon name="item_hero" />
          <stack>
            <TimeLeft name="txt_time_num" show={{ time: 'running' }} />
            <Heading text={['出借结束', 'Loan over']} align="center" show={{ time: 'over' }} />
          </stack>
          <ItemSlot name="reward_item" />
        </Card>
        <stack grow={1}>
          <list name="item_borOutRoleInfo" of={ItemUnionBorrowLog} fill gap={8} selection="none" sample={2} />
          <Note name="txt_no_msg" text="union_borrow_out_no_msg" size={24} align="center" />
        </stack>
        <Foot>
          <ButtonMain
            name="btn_reward"
            title={['领取', 'Claim']}
            width={300}
            on={{ time: { running: { grayed: true } } }}
          />
        </Foot>
      </column>
    </stack>
  </Panel>,
)
