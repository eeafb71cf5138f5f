import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** The newest line of the chat; a tap opens it. */
export const ViewChatEntrance = component(
  {
    width: 580,
    height: 40,
    transitions: {
      flashing: [
        { child: 'light', property: 'alpha', ms: 250, from: [0], to: [0.5] },
        { child: 'light', property: 'alpha', at: 250, ms: 450, from: [0.5], to: [0] },
      ],
    },
  },
  <>
    <image fill src={capsule()} />
    <graph name="light" fill color={theme.colours.white} radius={20} alpha={0} />
    <row live fill padding={[0, 16, 0, 10]} gap={8}>
      <image src={icon('speech-balloon', 32)} />
      <Caption name="txt_name" sample="小火龙" size={19} color={theme.tints.gold[0]} stroke={false} />
      <Caption
        name="txt_content"
        sample={['有人一起合作吗？', 'Anyone up for co-op?']}
        size={19}
        stroke={false}
      />
    </row>
    <graph name="click" left={0} right={0} top={-8} bottom={-10} />
  </>,
)
