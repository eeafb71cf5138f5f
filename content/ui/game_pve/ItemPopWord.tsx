import { component } from '#views'
import { bubble } from '../../art/frames'
import { picture } from '../../art/svg'
import { theme } from '../../theme'
import { fadeOut, popIn } from '../theme/motion'
import { Body } from '../theme/texts'

const { night, paper } = theme.colours

const tip = picture(
  'bubble-tip',
  24,
  16,
  `<path d="M1 2 12 15 23 2z" fill="${night}"/><path d="M3 0 12 10.5 21 0z" fill="${paper}"/>`,
)

export const POP_WORD = { width: 176, height: 66 }

/** A few words in a bubble whose tip is at the middle of its foot. `show` lasts long enough to read the shortest. */
export const ItemPopWord = component(
  {
    ...POP_WORD,
    transitions: {
      show: [...popIn({ ms: 220 }), { property: 'alpha', at: 220, ms: 1080, from: [1], to: [1] }],
      hide: fadeOut({ ms: 180 }),
    },
  },
  <>
    <image src={bubble('light')} left={0} right={0} top={0} bottom={12} />
    <image src={tip} center="x" bottom={1} />
    <Body
      name="txt_word"
      sample={['看我的厉害！', 'Stronger still!']}
      size={21}
      align="center"
      left={12}
      right={12}
      top={4}
      bottom={16}
    />
  </>,
)
