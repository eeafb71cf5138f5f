import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { TabArea } from '../theme/guild'
import { SideButton } from '../theme/leagues'
import { Rows } from '../theme/listDialog'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemUnionBattleRoom } from './ItemUnionBattleRoom'

/** The war's tab: how the guilds of the room stand, and the way to the bosses. */
export const ViewUnionBattle = component(
  { ...theme.stage, passThrough: true, controllers: { prize: ['none', 'waits'] } },
  <TabArea gap={8}>
    <Card row look="warm" height={112} padding={[8, 14, 16, 14]}>
      <loader name="loader_dan" width={84} height={84} />
      <column grow={1}>
        <Heading name="txt_state" sample="Fighting: 1d 21h" height={40} />
        <Note name="txt_grade_rank" sample="Gold guild" height={32} />
      </column>
      <ButtonHelp name="btn_help" />
    </Card>
    <stack grow={1}>
      <Rows name="list_room" of={ItemUnionBattleRoom} gap={6} />
    </stack>
    <row gap={4} height={104}>
      <SideButton name="btn_rank" picture="trophy" title={['排行', 'Ranks']} />
      <SideButton name="btn_grade_prize" picture="wrapped-gift" title={['奖励', 'Rewards']} />
      <SideButton name="btn_cheat" picture="balance-scale" title={['违规', 'Penalties']} />
      <stack grow={1}>
        <ButtonMain
          name="btn_union_enter_war"
          title={['进入战场', 'To battle']}
          icon={icon('crossed-swords', 42)}
          width={290}
          height={88}
          show={{ prize: 'none' }}
        />
        <ButtonMain
          name="btn_prize"
          title={['领取奖励', 'Claim rewards']}
          width={290}
          height={88}
          show={{ prize: 'waits' }}
        />
      </stack>
    </row>
  </TabArea>,
)
