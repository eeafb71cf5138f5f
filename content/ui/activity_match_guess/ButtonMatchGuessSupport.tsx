import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { OnButton } from '../theme/buttons'
import { Caption } from '../theme/texts'

const staked = { type: ['own stake', 'winnings to collect', 'collected'] }

/** Stakes on a player, shows the stake, or collects the winnings. */
export const ButtonMatchGuessSupport = button(
  { width: 170, height: 62, press: 0.95, controllers: { type: ['support', ...staked.type] } },
  <>
    <image
      fill
      src={face('green')}
      on={{
        type: {
          'own stake': { src: face('blue') },
          'winnings to collect': { src: face('gold') },
          collected: { grayed: true },
        },
      }}
    />
    <OnButton>
      <Caption text={['支持', 'Support']} size={26} show={{ type: 'support' }} />
      <loader name="loader_icon" width={34} height={34} sample={icon('guess-ticket', 34)} show={staked} />
      <Caption name="txt_count" sample="120" size={26} show={staked} />
    </OnButton>
    {/* Without a tick, the stake reads as a price. */}
    <image right={-8} top={-10} src={done(32)} show={{ type: ['own stake', 'collected'] }} />
  </>,
)
