import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { Caption } from '../theme/texts'
import { ViewReturnFriendsMain } from './ViewReturnFriendsMain'
import { ViewVibrantPlayerMain } from './ViewVibrantPlayerMain'

/** The old friends' event, with the page of each side. */
export const ViewFriendsActivityMain = eventPage(
  {
    face: { colour: '#f0794f', picture: 'hugging-face', motif: ['love-letter', 'sparkling-heart'] },
    title: 'entrance_oldFriends',
    time: false,
    help: true,
    alone: true,
    controllers: { type: ['active', 'returning'] },
    head: [
      <Caption
        key="greeting"
        text={['叫老朋友回来，一起领好礼！', 'Call old friends back, and both of you get presents!']}
        on={{
          type: {
            returning: { text: ['欢迎回来！礼物都准备好了。', 'Welcome back! Your presents are waiting.'] },
          },
        }}
        size={24}
        align={undefined}
        valign={undefined}
        width={330}
        height={58}
      />,
      <TimeLeft key="time" />,
    ],
  },
  <stack grow={1}>
    <ViewVibrantPlayerMain name="ItemVibrantPlayerMain" fill />
    <ViewReturnFriendsMain name="itemReturnFriendsMain" fill hidden />
  </stack>,
)
