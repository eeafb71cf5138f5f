import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** Chat line at the screen edge: shows the newest message, a tap opens the chat. */
export const ViewChatEntrance = component(
  {
    width: 400,
    height: 60,
    transitions: {
      flashing: [
        { child: 'light', property: 'alpha', ms: 250, from: [0], to: [0.5] },
        { child: 'light', property: 'alpha', at: 250, ms: 450, from: [0.5], to: [0] },
      ],
    },
  },
  <>
    <image fill src={bubble()} />
    <image name="light" fill src={bubble('light')} alpha={0} />
    <row padding={[4, 18, 5, 12]} gap={10}>
      <image src={icon('speech-balloon', 40)} />
      <column grow={1}>
        <Caption name="txt_name" sample="小火龙" size={18} color="#ffe07a" align={undefined} height={24} />
        <richtext
          name="txt_content"
          sample={['有人一起合作吗？', 'Anyone up for a co-op battle?']}
          size={20}
          color={theme.colours.white}
          stroke={false}
          valign="middle"
          height={27}
        />
      </column>
    </row>
    <graph name="click" fill />
  </>,
)
