import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { flare, swing } from '../theme/battle'
import { ProgressCommon } from './ProgressCommon'

/**
 * Gauge of a player skill: icon, cooldown and a glow when it is ready. A golden rim then asks for it while monsters are
 * close.
 */
export const ItemPlayerSkillCD = button(
  {
    width: 68,
    height: 76,
    press: 0.86,
    sound: false,
    controllers: { fire: ['cools down', 'ready'], monsters: ['far', 'close'] },
    transitions: {
      cast: [
        ...flare('flash', 1, 360),
        { child: 'flash', property: 'scale', ms: 360, from: [0.9, 0.9], to: [2, 2], ease: 'quadOut' },
      ],
      call: {
        auto: -1,
        page: ['monsters', 'close'],
        steps: swing('rim', 'scale', [0.9, 0.9], [1.1, 1.1], 250),
      },
      breathe: {
        auto: -1,
        page: ['fire', 'ready'],
        steps: [
          { child: 'light', property: 'scale', ms: 600, from: [0.85, 0.85], to: [1.1, 1.1], ease: 'quadOut' },
          {
            child: 'light',
            property: 'scale',
            at: 600,
            ms: 600,
            from: [1.1, 1.1],
            to: [0.85, 0.85],
            ease: 'quadOut',
          },
        ],
      },
    },
    sample: [
      { progress_skil_cd: { title: '' } },
      { pages: { fire: 'ready' }, progress_skil_cd: { title: '' } },
    ],
  },
  <>
    <image name="light" center="x" top={-20} src={glow()} width={108} height={108} show={{ fire: 'ready' }} />
    <image
      name="rim"
      center="x"
      top={-9}
      src={roundButton('gold', 86)}
      show={{ fire: 'ready', monsters: 'close' }}
    />
    <image
      center="x"
      top={0}
      src={roundButton('blue', 68)}
      on={{ fire: { 'cools down': { src: roundButton('grey', 68), alpha: 0.75 } } }}
    />
    <loader
      name="loader_skill_icon"
      center="x"
      top={10}
      width={44}
      height={44}
      sample={icon('comet', 44)}
      on={{ fire: { 'cools down': { alpha: 0.5, grayed: true } } }}
    />
    <ProgressCommon
      name="progress_skil_cd"
      left={0}
      right={0}
      bottom={0}
      height={18}
      show={{ fire: 'cools down' }}
    />
    <image
      name="flash"
      center="x"
      top={-20}
      src={glow(theme.colours.white)}
      width={108}
      height={108}
      hidden
    />
  </>,
)
