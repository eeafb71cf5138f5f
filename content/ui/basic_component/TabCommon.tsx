import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'
import { ViewTipRedPoint } from './ViewTipRedPoint'

/** Tab with label or picture and a red point. Tabs stand side by side in a `TabBar`. */
export const TabCommon = button(
  {
    width: 140,
    height: 66,
    mode: 'radio',
    controllers: { lock: ['open', 'locked'] },
    sample: [
      { title: ['日常', 'Daily'], pages: { button: 'on' } },
      { title: ['成就', 'Achievements'], redpoint: { pages: { isShow: 'shown' } } },
      { title: ['圣物', 'Relics'], pages: { lock: 'locked' } },
    ],
  },
  <>
    <image fill src={face('blue')} show={{ button: 'on' }} />
    <row live left={9} right={9} top={0} bottom={8} gap={4} justify="center">
      <loader name="icon" width={44} height={44} />
      <Caption
        name="title"
        color={theme.colours.mist}
        stroke={[4, theme.colours.night]}
        on={{ button: { on: { color: theme.colours.white } } }}
      />
      <image src={icon('locked', 26)} show={{ lock: 'locked' }} />
      <ViewTipRedPoint name="redpoint" width={0} margin={[0, 0, 42, 0]} />
    </row>
  </>,
)
