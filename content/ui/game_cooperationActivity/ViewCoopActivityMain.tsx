import { icon } from '../../art/icons'
import { coopEvent } from '../../events/partnerModes'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { TabCommon } from '../basic_component/TabCommon'
import { ItemPartnerStep } from '../game_playassemble/ItemPartnerStep'
import { Amount } from '../theme/Amount'
import { Card, TabBar } from '../theme/Panel'
import { Caption, Count, Heading, Note } from '../theme/texts'
import { Actions, ModeButtons, modePage, PartnerButtons, Prizes, TeamWithGem } from '../theme/timedModes'
import { ItemCoopBuff } from './ItemCoopBuff'

const OVER = [
  ['day over', 'match_cooperation_day_max'],
  ['last day over', 'goldLeague_last_match'],
] as const

/** The two fixed teams and their buffs, the prizes for rounds and for lanterns, and today's battles. */
export const ViewCoopActivityMain = modePage(
  coopEvent,
  {
    line: 'coop_event_rule_teams',
    purse: <Amount held width={220} picture={icon('red-paper-lantern', 36)} text="txt_tokens" sample="120" />,
    controllers: { state: ['battles left', 'none left', 'day over', 'last day over'] },
  },
  <>
    <row height={82} gap={4} margin={[-16, 0, 0, 0]}>
      <TabBar width={330}>
        <TabCommon name="tab_attack" title={['进攻队', 'Attack']} width={154} />
        <TabCommon name="tab_assist" title={['支援队', 'Support']} width={154} />
      </TabBar>
      <ModeButtons top={-18} width={240} />
    </row>
    <TeamWithGem />
    <row height={64} gap={6}>
      <list
        name="list_buff"
        of={ItemCoopBuff}
        layout="row"
        gap={6}
        scroll={false}
        selection="none"
        width={408}
        height={64}
        sample={2}
      />
      <Count
        name="txt_buff_time"
        sample={['5小时后更换', 'New in 5h 20m']}
        size={20}
        align="center"
        grow={1}
        height={60}
      />
    </row>
    <Card row padding={[12, 20, 0, 24]} height={134}>
      <column grow={1} gap={4} margin={[0, 0, 16, 0]}>
        <Heading name="txt_max_round" sample={['最高回合：12', 'Best round: 12']} height={40} />
        <Note name="txt_condition" sample={['达到15回合', 'Reach round 15']} size={24} height={34} />
      </column>
      <ItemRewardCell name="item_challenge" />
    </Card>
    <Prizes title={['花灯奖励', 'Lantern rewards']} rows={1} of={ItemPartnerStep} />
    <Actions>
      <Caption
        name="txt_num"
        sample={['合作 · 剩3/3', 'Co-op · 3/3 left']}
        size={22}
        left={0}
        right={0}
        top={-4}
        height={34}
      />
      <PartnerButtons left={0} right={0} bottom={0} show={{ state: 'battles left' }} />
      <row
        live
        left={0}
        right={0}
        bottom={4}
        justify="center"
        gap={16}
        height={76}
        show={{ state: 'none left' }}
      >
        <ButtonAd name="btn_ad" title="event_free" />
        <ButtonCost name="btn_buy" />
      </row>
      {OVER.map(([state, text]) => (
        <Caption text={text} left={0} right={0} bottom={10} height={70} show={{ state }} />
      ))}
    </Actions>
  </>,
)
