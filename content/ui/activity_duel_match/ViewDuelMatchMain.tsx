import { DUEL_STATES } from '../../../src/modules/activity_duel_match/duelRules'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { duelMatch } from '../../events/duelMatch'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemFightValueLeft } from '../basic_component/ItemFightValueLeft'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { SideButton } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Caption, Count, Heading } from '../theme/texts'
import { Actions, ModeButtons, ModeScore, TeamWithGem } from '../theme/timedModes'

const waiting = { over: 'one waits' }

/** The player's points and team in the duel match, and the next reward for battles. */
export const ViewDuelMatchMain = eventPage(
  {
    face: duelMatch.card,
    title: 'event_10401',
    line: 'duel_match_line',
    lineName: 'txt_line',
    alone: true,
    help: true,
    time: false,
    head: (
      <>
        <TimeLeft
          name="txt_state"
          width={340}
          sample={['对决阶段剩余：6天23小时', 'Event closes in 6d 23h']}
        />
        <row live gap={10} width={340} height={52}>
          <Amount
            held
            width={140}
            icon="loader_ticket"
            picture={icon('duel-ticket', 36)}
            text="txt_tickets"
            sample="3"
          />
          <ItemPartnerDrop name="itemPartnerDrop" width={52} height={52} show={{ state: 'battle' }} />
        </row>
      </>
    ),
    controllers: {
      state: DUEL_STATES,
      join: ['joined', 'not joined'],
      over: ['one waits', 'all claimed', 'too late'],
    },
  },
  <>
    <ModeScore name="txt_total_score" sample="28,600">
      <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      <SideButton name="btn_rewards" title={['奖励', 'Rewards']} picture="wrapped-gift" />
      <SideButton name="btn_tasks" title={['任务', 'Tasks']} picture="scroll" />
      <SideButton name="btn_shop" title={['商店', 'Shop']} picture="shopping-cart" />
    </ModeScore>
    <stack grow={3} minHeight={190}>
      <image src={glow()} center width={380} height={300} />
      <ItemRoleFigure name="item_role" center touchable={false} />
      <ItemFightValueLeft name="itemFightValue" left={0} bottom={6} show={{ join: 'joined' }} />
      <ModeButtons top={undefined} bottom={0} width={230} show={{ state: 'battle', join: 'joined' }} />
    </stack>
    <TeamWithGem />
    <column height={62} gap={2} show={{ join: 'joined' }}>
      <Count
        name="txt_info"
        sample={['每场对决战力+100（3/10）', 'Each duel adds 100 power (3/10)']}
        align="center"
        height={30}
        show={{ state: 'battle' }}
      />
      <Count
        name="txt_info1"
        sample={['当前战力加成：+300', 'Power gained so far: +300']}
        align="center"
        color={theme.tints.gold[0]}
        height={30}
      />
    </column>
    <Card row padding={[14, 22, 0, 24]} height={136}>
      <stack grow={1} height={92} margin={[0, 0, 26, 0]}>
        <Heading
          name="txt_task"
          sample={['完成10场对决（3/10）', 'Fight 10 duels (3/10)']}
          fill
          show={waiting}
        />
        <Heading text="duel_match_all_claimed" fill align="center" show={{ over: 'all claimed' }} />
        <Heading
          text={['来不及拿下一个奖励了', 'Too late for the next reward']}
          fill
          align="center"
          show={{ over: 'too late' }}
        />
      </stack>
      <ItemRewardCell name="item_reward" show={waiting} />
    </Card>
    <Actions>
      <ButtonMain
        name="btn_join"
        title={['选择英雄', 'Choose heroes']}
        width={320}
        height={88}
        show={{ state: 'battle', join: 'not joined' }}
      />
      <row gap={16} show={{ state: 'battle', join: 'joined' }}>
        <ButtonSecond name="btn_set" title={['阵容', 'Team']} width={200} height={88} />
        <ButtonDrawCost name="btn_fight" width={320} height={88} />
      </row>
      <Caption
        text="duel_match_over"
        size={30}
        width={580}
        height={80}
        show={{ state: ['balance', 'public'] }}
      />
    </Actions>
  </>,
)
