import { button } from '#views'
import { medallion } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Caption } from '../theme/texts'

/** An event's button that drifts over the home page, with its name and the time that is left. Its red point keeps off the names above. */
export const ButtonHomeTimed = button(
  { width: 76, height: 90 },
  <>
    <image center="x" top={0} src={medallion(62)} />
    <loader name="icon" center="x" top={9} width={44} height={44} sample={icon('red-envelope', 76)} />
    <Caption
      name="title"
      sample={['单笔充值', 'Top-up gift']}
      size={18}
      stroke={[6, theme.colours.ink]}
      left={-18}
      right={-18}
      top={46}
      height={28}
    />
    <Caption
      name="txt_time"
      sample="11:59:59"
      size={18}
      color={theme.tints.gold[0]}
      stroke={[5, theme.colours.night]}
      left={-10}
      right={-10}
      top={67}
      height={22}
    />
    <ViewTipRedPoint name="redpoint" left={50} top={10} />
  </>,
)
