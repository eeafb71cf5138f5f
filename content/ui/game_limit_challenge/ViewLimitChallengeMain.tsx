import { limitChallenge } from '../../events/arenas'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemWinRecord } from '../game_playassemble/ItemWinRecord'
import { popIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import {
  Actions,
  modePage,
  Prizes,
  Rivals,
  RunActions,
  runStates,
  Team,
  WIN_PRIZES,
} from '../theme/timedModes'

/** A team around the featured hero, and its wins. */
export const ViewLimitChallengeMain = modePage(
  limitChallenge,
  {
    room: 0,
    line: 'limit_rule_wins',
    lineName: 'txt_line',
    head: (
      <Caption
        name="txt_featured"
        sample={['主角：火焰法师', 'Featured: Fire mage']}
        color={theme.tints.gold[0]}
        align={undefined}
        width={340}
        height={44}
      />
    ),
    controllers: { state: runStates },
    transitions: { join: popIn({ child: 'item_record' }) },
  },
  <>
    <Rivals
      teams={[
        ['hunter', 'cupid', 'anubis'],
        ['monk', 'mech', 'drummer'],
      ]}
    />
    <Team />
    <ItemWinRecord name="item_record" />
    <Prizes title={WIN_PRIZES} />
    <Actions high>
      <ButtonMain
        name="btn_join"
        title={['选择英雄', 'Choose heroes']}
        width={320}
        height={88}
        show={{ state: 'not joined' }}
      />
      <RunActions>
        <ButtonSecond name="btn_team" title={['阵容', 'Team']} width={200} height={88} />
      </RunActions>
    </Actions>
  </>,
)
