import { button } from '#views'
import { plate, roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { redPoint } from '../../art/marks'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { COUNTER, HomeCounter } from '../theme/homeCounters'
import { Caption } from '../theme/texts'

/** The theme box: how far its next level is, and how many medals are left to win. */
export const ButtonHomeThemeBox = button(
  {
    ...COUNTER,
    controllers: {
      countdown: ['medals', 'countdown'],
      collect: ['nothing', 'prize', 'offer'],
      medal: ['nothing', 'doubled'],
    },
  },
  <>
    <HomeCounter picture={<loader name="icon" width={44} height={46} src={icon('sports-medal', 46)} />}>
      <stack height={26}>
        <Caption
          name="txt_medal"
          sample={['勋章 100', 'Medals 100']}
          size={20}
          fill
          show={{ countdown: 'medals' }}
        />
        <Caption
          name="txt_time"
          sample={['下一枚 04:59', 'Next 04:59']}
          size={18}
          fill
          show={{ countdown: 'countdown' }}
        />
      </stack>
      <row gap={-4}>
        <ProgressCommon name="progress" width={104} height={30} pages={{ tint: 'gold' }} />
        <stack width={34} height={34}>
          <image fill src={roundButton('gold', 34)} />
          <Caption name="txt_next_level" sample="12" size={18} width={34} height={28} />
        </stack>
      </row>
    </HomeCounter>
    <image name="img_point" src={redPoint()} left={30} top={-8} show={{ collect: 'prize' }} />
    <image src={icon('crown', 38)} left={26} top={-16} show={{ collect: 'offer' }} />
    <stack left={-6} bottom={-8} width={44} height={30} show={{ medal: 'doubled' }}>
      <image fill src={plate('red')} />
      <Caption text={['x2', 'x2']} size={18} />
    </stack>
  </>,
)
