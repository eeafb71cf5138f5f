import { button } from '#views'
import { plate, roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import {
  COUNTER,
  CounterMark,
  CounterText,
  counterBar,
  counterCorner,
  raisedPicture,
} from '../theme/homeCounters'
import { wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'

const counting = { countdown: 'countdown' }

/** The theme box: how far its next level is, and how many medals are left to win. */
export const ButtonHomeThemeBox = button(
  {
    ...COUNTER,
    controllers: {
      countdown: ['medals', 'countdown'],
      collect: ['nothing', 'prize', 'offer'],
      medal: ['nothing', 'doubled'],
    },
    transitions: {
      shake: { auto: -1, page: ['collect', 'prize'], steps: wiggle({ child: 'img_gift', ms: 1400 }) },
    },
    sample: [
      { pages: { collect: 'prize' }, progress: { title: '' } },
      { pages: { countdown: 'countdown', collect: 'offer', medal: 'doubled' }, progress: { title: '' } },
    ],
  },
  <>
    <loader name="icon" {...raisedPicture} left={6} src={icon('sports-medal', 58)} />
    <CounterMark
      name="txt_medal"
      sample="100"
      size={21}
      left={-4}
      right={36}
      show={{ countdown: 'medals' }}
    />
    <CounterMark name="txt_tip" sample={['下一枚', 'Next in']} left={-4} right={32} show={counting} />
    <ProgressCommon name="progress" {...counterBar} pages={{ tint: 'gold' }} />
    <CounterText name="txt_time" sample="04:59" show={counting} />
    <stack right={0} top={20} width={36} height={36} show={{ collect: ['nothing', 'offer'] }}>
      <image fill src={roundButton('gold', 36)} />
      <Caption name="txt_next_level" sample="12" size={18} width={36} height={30} />
    </stack>
    <stack left={-4} top={-4} width={40} height={28} show={{ medal: 'doubled' }}>
      <image fill src={plate('red')} />
      <Caption text={['x2', 'x2']} size={18} />
    </stack>
    <image name="img_gift" src={icon('wrapped-gift', 38)} right={-1} top={18} show={{ collect: 'prize' }} />
    <image src={icon('crown', 38)} right={-6} top={-14} show={{ collect: 'offer' }} />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
