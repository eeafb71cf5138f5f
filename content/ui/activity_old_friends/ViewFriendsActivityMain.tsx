import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { Caption } from '../theme/texts'
import { ViewReturnFriendsMain } from './ViewReturnFriendsMain'
import { ViewVibrantPlayerMain } from './ViewVibrantPlayerMain'

/** The old friends' event, with the page of each side. */
export const ViewFriendsActivityMain = eventPage(
  {
    face: {
      colour: '#f0794f',
      host: 'boxer',
      picture: 'handshake',
      motif: ['love-letter', 'sparkling-heart'],
    },
    title: 'entrance_oldFriends',
    time: false,
    help: true,
    alone: true,
    controllers: { type: ['active', 'returning'] },
    head: [
      <Caption
        key="greeting"
        name="txt_greeting"
        sample="old_friends_call"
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
