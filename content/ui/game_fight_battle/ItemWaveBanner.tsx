import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { waveGround } from '../../art/hud'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Title } from '../theme/texts'

/** Calls out a wave with the elite that it brings, or other news of the battle. */
export const ItemWaveBanner = component(
  {
    width: theme.stage.width,
    height: 120,
    // In a wide window nothing else stops it at the edge of the game.
    clip: true,
    transitions: {
      show: [
        { child: 'ground', property: 'scale', ms: 200, from: [1, 0], to: [1, 1], ease: 'cubicOut' },
        { child: 'title', property: 'scale', at: 80, ms: 320, from: [2.6, 2.6], to: [1, 1], ease: 'backOut' },
        { child: 'title', property: 'alpha', at: 80, ms: 120, from: [0], to: [1] },
        { child: 'light', property: 'alpha', at: 260, ms: 60, from: [0], to: [0.8] },
        { child: 'light', property: 'alpha', at: 320, ms: 700, to: [0] },
        {
          child: 'loader_elite',
          property: 'scale',
          at: 300,
          ms: 260,
          from: [0, 0],
          to: [1, 1],
          ease: 'backOut',
        },
        {
          child: 'loader_elite',
          property: 'move',
          at: 1150,
          ms: 250,
          from: [0, 0],
          to: [640, 0],
          ease: 'backIn',
        },
        { child: 'title', property: 'move', at: 1150, ms: 250, from: [0, 0], to: [640, 0], ease: 'backIn' },
        { child: 'ground', property: 'scale', at: 1300, ms: 150, to: [1, 0], ease: 'quadIn' },
      ],
    },
  },
  <>
    <image name="ground" fill src={waveGround()} />
    <image name="light" center src={glow()} width={560} height={120} />
    <Title
      name="title"
      sample={['第 2 波', 'Wave 2']}
      size={64}
      stroke={[10, theme.colours.nightDeep]}
      left={20}
      right={20}
      top={4}
      bottom={4}
    />
    <loader name="loader_elite" left={64} center="y" width={96} height={96} sample={icon('ogre', 120)} />
  </>,
)
