import { component } from '#views'
import { mark } from '../../art/marks'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Quiet } from '../theme/texts'
import { ItemChatMain } from './ItemChatMain'

/** The lines of a channel. News of the world stand over them, from 20 below the upper edge on: no line shows above. */
export const ViewChat = component(
  { width: 608, height: 880, controllers: { showUnRead: ['all read', 'unread'], empty: ['lines', 'none'] } },
  <>
    <list name="list_chat" of={ItemChatMain} fill top={20} gap={6} selection="none" sample={3} />
    <Quiet text={['暂无消息', 'No messages yet']} size={26} center show={{ empty: 'none' }} />
    <ButtonSecond
      name="mask_unread"
      icon={mark('down')}
      center="x"
      bottom={8}
      width={260}
      height={64}
      sample={{ title: '3 new' }}
      show={{ showUnRead: 'unread' }}
    />
  </>,
)
