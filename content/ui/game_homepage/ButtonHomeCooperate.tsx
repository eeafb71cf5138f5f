import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { MODE_HEIGHT, ModeMark } from '../theme/modes'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

const spent = { color: '#ffb3a8' }

/** Starts co-op battles. */
export const ButtonHomeCooperate = captionButton({
  tint: 'blue',
  width: 264,
  height: MODE_HEIGHT,
  controllers: {
    state_enough: [
      'none left',
      'battles left',
      'prizes of the day used up',
      "day's maximum reached",
      'guided first co-op',
    ],
    guide: ['nothing', 'pointing hand before the first use'],
    limit_challenge: ['nothing', 'limit challenge runs'],
  },
  sample: [
    { pages: { state_enough: 'battles left' } },
    { pages: { guide: 'pointing hand before the first use', limit_challenge: 'limit challenge runs' } },
  ],
  children: (
    <>
      <image src={icon('handshake', 68)} margin={[0, 0, 22, 0]} on={pressed} />
      <Caption name="title" text={['合作', 'Co-op']} size={44} margin={[0, 0, 22, 0]} on={pressed} />
    </>
  ),
  over: (
    <>
      <Caption
        name="txt_num"
        sample="3/5"
        size={22}
        left={14}
        right={14}
        bottom={15}
        height={30}
        on={{ ...pressed, state_enough: { 'none left': spent, "day's maximum reached": spent } }}
      />
      <ModeMark
        left={10}
        text={['合作挑战', 'Challenge']}
        tint="purple"
        show={{ limit_challenge: 'limit challenge runs' }}
      />
      <image
        right={-4}
        bottom={-18}
        src={icon('backhand-index-pointing-up', 64)}
        show={{ guide: 'pointing hand before the first use' }}
      />
    </>
  ),
})
