import { button } from '#views'
import { risenTab } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { homeBars } from '../theme/home'
import { Caption } from '../theme/texts'

/** One tab of the bottom bar. The chosen one rises, and the bar makes it wider. */
export const ButtonHomeTab = button(
  {
    width: 100,
    height: homeBars.bottom,
    mode: 'radio',
    controllers: { button: ['not chosen', 'chosen'], ios: ['normal', 'recharge hidden on iOS'] },
    transitions: {
      rising: {
        auto: 1,
        page: ['button', 'chosen'],
        steps: [{ child: 'chosen', property: 'move', ms: 240, from: [0, 22], to: [0, 0], ease: 'backOut' }],
      },
    },
    sample: [
      { title: ['英雄', 'Heroes'], redpoint: { pages: { isShow: 'shown' } } },
      { title: ['战斗', 'Battle'], pages: { button: 'chosen' } },
    ],
  },
  <>
    <graph right={-1} top={18} bottom={14} width={2} color={theme.colours.nightDeep} opacity={0.45} />
    <image
      name="chosen"
      left={-2}
      right={-2}
      top={-18}
      bottom={-6}
      src={risenTab()}
      show={{ button: 'chosen' }}
    />
    <loader
      name="icon"
      center="x"
      top={16}
      width={62}
      height={62}
      sample={icon('castle', 84)}
      on={{
        button: { chosen: { scale: 1.36, move: [0, -6] } },
        ios: { 'recharge hidden on iOS': { grayed: true } },
      }}
    />
    <Caption
      name="title"
      size={23}
      color="#dbe4ff"
      left={2}
      right={2}
      bottom={8}
      height={32}
      on={{ button: { chosen: { color: theme.colours.white } } }}
    />
    <ViewTipRedPoint name="redpoint" right={6} top={8} on={{ button: { chosen: { move: [0, -18] } } }} />
  </>,
)
