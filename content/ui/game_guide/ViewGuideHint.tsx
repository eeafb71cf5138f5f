import { component } from '#views'
import { card, plate } from '../../art/frames'
import { mark } from '../../art/marks'
import { asMet } from '../../skeletons/portrait'
import { theme } from '../../theme'
import { fadeIn } from '../theme/motion'
import { Caption } from '../theme/texts'

const speaking = { state_pos: ['speaker on the left', 'speaker on the right'] }
const moved = (right: number, alone = 0) => ({
  state_pos: {
    'speaker on the right': { move: [right, 0] as [number, number] },
    'no speaker': { move: [alone, 0] as [number, number] },
  },
})
const ARROWS = {
  up: { center: 'x', top: -24 },
  down: { center: 'x', bottom: -40 },
  left: { center: 'y', left: -32 },
  right: { center: 'y', right: -32 },
} as const
/** The coach stands on the right when he speaks of what is in the upper right corner. */
const UNDER_THE_BOSS = 186

/** The coach's speech box. Code makes it as high as his words; he looks out over it. */
export const ViewGuideHint = component(
  {
    width: 600,
    height: 190,
    controllers: {
      state_pos: [...speaking.state_pos, 'no speaker'],
      state_arrow: ['no arrow', ...Object.keys(ARROWS).map(way => `arrow ${way}`)],
    },
    transitions: { show: fadeIn() },
  },
  <>
    <image left={0} right={0} top={24} bottom={0} src={card()} />
    <loader
      name="loader_icon"
      left={16}
      bottom={12}
      width={128}
      height={128}
      sample={asMet('owl', 128)}
      show={speaking}
      on={moved(440)}
    />
    <image left={156} top={0} width={190} height={46} src={plate('blue')} show={speaking} on={moved(-130)} />
    <Caption
      name="txt_name"
      left={162}
      top={2}
      width={178}
      height={38}
      size={24}
      sample="guide_speaker"
      show={speaking}
      on={moved(-130)}
    />
    <richtext
      name="txt_hint"
      left={160}
      top={56}
      width={416}
      height={114}
      size={30}
      lineGap={4}
      color={theme.colours.ink}
      fit="height"
      most={114}
      sample="guide_say_patrol"
      on={moved(-130, -68)}
    />
    {Object.entries(ARROWS).map(([way, place]) => (
      <image
        src={mark(way as keyof typeof ARROWS, 44)}
        {...place}
        show={{ state_arrow: `arrow ${way}` }}
        on={way === 'up' ? moved(UNDER_THE_BOSS) : undefined}
      />
    ))}
  </>,
)
