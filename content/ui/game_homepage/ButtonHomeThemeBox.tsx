import { button } from '#views'
import { plate, roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { redPoint } from '../../art/marks'
import { theme } from '../../theme'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { HomePlate, PLATE } from '../theme/homePlates'
import { Caption } from '../theme/texts'

/** The theme box: how far its next level is, and how many medals are left to win. */
export const ButtonHomeThemeBox = button(
  {
    ...PLATE,
    controllers: {
      countdown: ['medals full', 'countdown'],
      collect: ['nothing', 'prize', 'offer'],
      medal: ['nothing', 'doubled'],
    },
  },
  <>
    <HomePlate
      colour="purple"
      picture={<loader name="icon" width={50} height={54} src={icon('sports-medal', 54)} />}
    >
      <Caption name="txt_medal" sample="100/100" size={20} height={30} />
      <row gap={-4}>
        <ProgressCommon name="progress" width={100} pages={{ tint: 'gold' }} />
        <stack width={36} height={36}>
          <image fill src={roundButton('gold', 36)} />
          <Caption name="txt_next_level" sample="12" size={18} width={36} height={30} />
        </stack>
      </row>
    </HomePlate>
    <stack left={6} right={26} top={-17} height={26} show={{ countdown: 'countdown' }}>
      <graph fill radius={13} color={theme.colours.nightDeep} />
      <Caption name="txt_time" sample={['下一枚勋章：04:59', 'Next medal: 04:59']} size={18} fill />
    </stack>
    <image name="img_point" src={redPoint()} right={-6} top={-8} show={{ collect: 'prize' }} />
    <image src={icon('crown', 38)} right={-8} top={-18} show={{ collect: 'offer' }} />
    <stack left={-6} bottom={-8} width={44} height={30} show={{ medal: 'doubled' }}>
      <image fill src={plate('red')} />
      <Caption text={['x2', 'x2']} size={18} />
    </stack>
  </>,
)
