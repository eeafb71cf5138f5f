import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Shares a room, and then counts down. */
export const ButtonShareRoom = captionButton({
  tint: 'blue',
  width: 250,
  controllers: { countdown: ['ready', 'counting down'] },
  children: (
    <>
      <Caption
        name="title"
        sample={['发到聊天', 'Post in chat']}
        size={28}
        show={{ countdown: 'ready' }}
        on={pressed}
      />
      <Caption name="txt_time" sample="20s" size={28} show={{ countdown: 'counting down' }} on={pressed} />
    </>
  ),
})
