import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { medallion } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { wiggle } from '../theme/motion'
import { NewMark } from '../theme/newMark'
import { Caption, Count } from '../theme/texts'
import { ProgressCommon } from './ProgressCommon'
import { ViewTipRedPoint } from './ViewTipRedPoint'

/** Entrance of an event on the home page. */
export const ButtonArea = button(
  {
    width: 96,
    height: 96,
    press: 0.92,
    controllers: {
      show_animontion: ['still', 'shaking', 'shining'],
      show_type: ['picture only', 'picture with countdown', 'progress bar'],
      progres_color: ['green', 'yellow'],
      new_state: ['known', 'new'],
      lock: ['open', 'locked'],
    },
    transitions: {
      shaking: {
        auto: -1,
        page: ['show_animontion', 'shaking'],
        steps: [
          ...wiggle({ child: 'icon' }),
          { child: 'icon', property: 'rotation', at: 600, ms: 1800, to: [0] },
        ],
      },
    },
    sample: [
      { pages: { new_state: 'new' }, redpoint: { pages: { isShow: 'shown' } } },
      {
        pages: { show_type: 'picture with countdown', show_animontion: 'shining' },
        icon: icon('party-popper', 80),
      },
      { pages: { show_type: 'progress bar' }, icon: icon('wrapped-gift', 80) },
      { pages: { lock: 'locked' } },
    ],
  },
  <>
    <image center="x" top={-22} src={glow()} width={124} height={124} show={{ show_animontion: 'shining' }} />
    <image center="x" top={0} src={medallion(78)} />
    <loader
      name="icon"
      center="x"
      top={6}
      width={60}
      height={60}
      sample={icon('spiral-calendar', 80)}
      on={{ lock: { locked: { grayed: true } } }}
    />
    <image right={6} top={36} src={icon('locked', 30)} show={{ lock: 'locked' }} />
    <Caption
      name="title"
      sample={['周年庆', 'Anniversary']}
      size={18}
      stroke={[6, theme.colours.ink]}
      left={-6}
      right={-6}
      top={60}
      height={28}
    />
    <Count
      name="txt_time"
      sample="23:12:08"
      size={18}
      color={theme.tints.gold[0]}
      stroke={[5, theme.colours.night]}
      align="center"
      left={-8}
      right={-8}
      top={81}
      height={22}
      show={{ show_type: 'picture with countdown' }}
    />
    <ProgressCommon
      name="progress"
      left={14}
      right={14}
      top={44}
      height={22}
      show={{ show_type: 'progress bar' }}
      sample={{ title: '' }}
    />
    <Caption
      name="txt_progress"
      sample="3/8"
      size={18}
      color={theme.colours.white}
      left={14}
      right={14}
      top={44}
      height={22}
      show={{ show_type: 'progress bar' }}
      on={{ progres_color: { yellow: { color: theme.tints.gold[0] } } }}
    />
    <NewMark left={-16} top={-10} show={{ new_state: 'new' }} />
    <ViewTipRedPoint name="redpoint" right={4} top={-4} />
  </>,
)
