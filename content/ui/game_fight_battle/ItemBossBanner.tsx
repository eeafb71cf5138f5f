import { component, type Step } from '#views'
import { rays } from '../../art/backgrounds'
import { bossGround, tape } from '../../art/hud'
import { icon } from '../../art/icons'
import { title } from '../../art/titles'
import { theme } from '../../theme'
import { fadeIn } from '../theme/motion'
import { Title } from '../theme/texts'

const MS = 1500
/** Above and below the tapes, for the boss and its light. */
const ROOM = 100

const runs = (child: string, by: number): Step => ({
  child,
  property: 'move',
  ms: MS,
  from: [-by, 0],
  to: [by, 0],
})
const rushesIn = (child: string, at: number): Step => ({
  child,
  property: 'move',
  at,
  ms: 260,
  from: [480, 0],
  to: [0, 0],
  ease: 'backOut',
})

/** A boss slams down between two warning tapes. It lasts as long as the battle waits for the boss. */
export const ItemBossBanner = component(
  {
    width: theme.stage.width,
    height: 220 + 2 * ROOM,
    clip: true,
    transitions: {
      show: [
        { property: 'scale', ms: 160, from: [1, 0], to: [1, 1], ease: 'cubicOut' },
        runs('tapeAbove', 56),
        runs('tapeBelow', -56),
        {
          child: 'loader_boss',
          property: 'scale',
          at: 100,
          ms: 240,
          from: [3.2, 3.2],
          to: [1, 1],
          ease: 'quadIn',
        },
        ...fadeIn({ child: 'loader_boss', at: 100, ms: 140 }),
        { child: 'loader_boss', property: 'shake', at: 340, ms: 480, to: [14] },
        { child: 'light', property: 'scale', at: 340, ms: 260, from: [0, 0], to: [1, 1], ease: 'cubicOut' },
        { child: 'light', property: 'rotation', ms: MS, from: [0], to: [50] },
        rushesIn('text_warning', 240),
        rushesIn('loader_name', 360),
        { property: 'scale', at: MS - 160, ms: 160, to: [1, 0], ease: 'quadIn' },
      ],
    },
  },
  <>
    <image left={0} right={0} top={ROOM} bottom={ROOM} src={bossGround()} />
    <image name="tapeAbove" center="x" top={ROOM} src={tape()} />
    <image name="tapeBelow" center="x" bottom={ROOM} src={tape()} />
    <image name="light" left={-60} center="y" src={rays(theme.tints.gold[0], 210)} width={420} height={420} />
    <loader name="loader_boss" left={30} center="y" width={240} height={240} sample={icon('ogre', 120)} />
    <Title
      name="text_warning"
      text={['首领来袭', 'BOSS']}
      size={60}
      stroke={[10, theme.colours.nightDeep]}
      right={20}
      top={ROOM + 36}
      width={340}
      height={80}
    />
    <loader
      name="loader_name"
      right={30}
      top={ROOM + 120}
      width={320}
      height={60}
      sample={title('巨魔酋长', 48)}
    />
  </>,
)
