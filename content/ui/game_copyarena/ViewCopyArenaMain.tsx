import { icon } from '../../art/icons'
import { copyArena } from '../../events/arenas'
import { ItemWinRecord } from '../game_playassemble/ItemWinRecord'
import { Amount } from '../theme/Amount'
import { Caption } from '../theme/texts'
import { Actions, MatchButton, modePage, Prizes, Team } from '../theme/timedModes'

/** The deck that both sides play today, and what today's wins bring. */
export const ViewCopyArenaMain = modePage(
  copyArena,
  {
    line: 'copy_rule_deck',
    controllers: { state: ['free', 'with a fee', 'day over', 'last day over'] },
  },
  <>
    <Caption text={['今日阵容', "Today's team"]} size={30} height={44} />
    <Team />
    <ItemWinRecord name="item_record" />
    <Prizes title={['今日胜场奖励', "Prizes for today's wins"]} rows={1} />
    <Actions>
      <MatchButton show={{ state: ['free', 'with a fee'] }} />
      <Amount
        held
        center="x"
        top={-44}
        width={150}
        icon="loader_fee"
        picture={icon('coin', 36)}
        text="txt_fee"
        sample="50"
        show={{ state: 'with a fee' }}
      />
      <Caption
        text="copy_day_over"
        on={{ state: { 'last day over': { text: 'goldLeague_last_match' } } }}
        size={28}
        width={580}
        height={60}
        show={{ state: ['day over', 'last day over'] }}
      />
    </Actions>
  </>,
)
