import { winStreak } from '../../events/arenas'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemWinRecord } from '../game_playassemble/ItemWinRecord'
import { popIn } from '../theme/motion'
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

/** The wins of a streak, with the player's own team. */
export const ViewWinStreakMain = modePage(
  winStreak,
  {
    room: 0,
    line: 'streak_rule_energy',
    controllers: { state: runStates },
    transitions: { join: popIn({ child: 'item_record' }) },
  },
  <>
    <Rivals
      teams={[
        ['boxer', 'berserker', 'gunner'],
        ['sphinx', 'knight', 'captain'],
      ]}
    />
    <Team />
    <ItemWinRecord name="item_record" />
    <Prizes title={WIN_PRIZES} />
    <Actions high>
      <ButtonMain
        name="btn_join"
        title={['参加', 'Join']}
        width={320}
        height={88}
        show={{ state: 'not joined' }}
      />
      <RunActions />
    </Actions>
  </>,
)
