import { component } from '#views'
import { card } from '../../art/frames'
import { mark } from '../../art/marks'
import { Quiet } from '../theme/texts'
import { ItemDeedFriendSlot } from './ItemDeedFriendSlot'

/** Friends on their way from one mark to the next, or beyond the last. */
export const ItemDeedFriendData = component(
  { width: 608, height: 146, controllers: { no_person: ['nobody', 'friends'] } },
  <>
    <image fill src={card('dull')} show={{ no_person: 'friends' }} />
    <image src={mark('up', 40)} left={40} top={44} show={{ no_person: 'friends' }} />
    <list
      name="list"
      of={ItemDeedFriendSlot}
      left={118}
      right={14}
      top={6}
      height={128}
      layout="row"
      selection="none"
      sample={2}
      show={{ no_person: 'friends' }}
    />
    <Quiet
      text="UI_describe_31"
      align="center"
      left={0}
      right={0}
      top={0}
      height={44}
      show={{ no_person: 'nobody' }}
    />
  </>,
)
