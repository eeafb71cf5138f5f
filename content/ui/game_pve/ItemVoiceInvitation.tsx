import { component } from '#views'
import { bubble } from '../../art/frames'
import { Caption } from '../theme/texts'

/** The partner calls to the voice room. */
export const ItemVoiceInvitation = component(
  { width: 400, height: 60 },
  <>
    <image fill src={bubble()} />
    <Caption
      name="txt_invitation"
      sample={['阿奇邀请你语音聊天', 'Archie invites you to voice chat']}
      size={22}
      left={16}
      right={16}
      top={4}
      bottom={4}
    />
  </>,
)
