import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'
import { eventPage } from '../theme/events'
import { face } from './face'
import { ItemElfShelves } from './ItemElfShelves'

/** The elf shop by itself. */
export const ViewElfShop = eventPage(
  {
    face,
    title: 'event_10712',
    line: ['欢迎光临！', 'Welcome to my shop!'],
    alone: true,
    head: (
      <row live gap={8} height={48}>
        <Amount held icon="loader_icon1" picture={icon('magic-wand', 36)} text="text_count1" sample="400" />
        <Amount held icon="loader_icon2" picture={icon('red-apple', 36)} text="text_count2" sample="60" />
      </row>
    ),
  },
  <ItemElfShelves name="shelves" grow={1} />,
)
