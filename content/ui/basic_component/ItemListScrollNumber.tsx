import { component } from '#views'
import { groove } from '../../art/frames'
import { ItemScrollNumber } from './ItemScrollNumber'

/** Rolling number drum that turns and stops on one number. */
export const ItemListScrollNumber = component(
  { width: 76, height: 92 },
  <>
    <image fill src={groove()} />
    <list
      name="list_scroll_number"
      of={ItemScrollNumber}
      left={6}
      right={6}
      top={6}
      bottom={6}
      sample={[{ title: '7' }]}
    />
  </>,
)
