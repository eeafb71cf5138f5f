import { component } from '#views'
import { pill } from '../../art/frames'
import { theme } from '../../theme'
import { drift } from '../theme/motion'
import { Caption } from '../theme/texts'

/**
 * Short floating text. The view is as high as the screen, and the text stands at its top, under a page's head: there it
 * covers neither a boss nor what was just tapped. It rises at once, so that the next one leaves it readable.
 */
export const ViewHintItem = component(
  {
    ...theme.stage,
    passThrough: true,
    transitions: {
      fade_out: [...drift({ child: 'img_pill' }), ...drift({ child: 'txt_content', risen: 'risen' })],
    },
    sample: [
      {},
      {
        txt_content: [
          '今日挑战次数已用完，请明天再来，或使用一张挑战券',
          'No attempts left today. Come back tomorrow or use a challenge ticket.',
        ],
      },
    ],
  },
  <>
    <image name="img_pill" left={60} right={60} top={194} height={76} src={pill()} />
    <Caption
      name="txt_content"
      sample={['钻石不足', 'Not enough diamonds']}
      size={28}
      left={90}
      right={90}
      top={194}
      height={76}
    />
  </>,
)
