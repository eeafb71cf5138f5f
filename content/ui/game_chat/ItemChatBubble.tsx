import { component } from '#views'
import { chatBubble } from '../../art/chatBubbles'
import { icon } from '../../art/icons'
import { bubbles } from '../../chat'
import { numbered, pageLooks } from '../theme/pages'

const looks = numbered('look', bubbles.length)

/** The ground of a line, in the look that its sender has chosen. */
export const ItemChatBubble = component(
  { width: 200, height: 60, controllers: { ID: looks }, sample: looks.map(ID => ({ pages: { ID } })) },
  <>
    <image
      name="bg"
      fill
      src={chatBubble(bubbles[0])}
      on={pageLooks('ID', looks, (_, at) => ({ src: chatBubble(bubbles[at]) }))}
    />
    {bubbles.map(
      ({ ornament }, at) =>
        ornament && <image src={icon(ornament, 34)} right={-10} bottom={-8} show={{ ID: looks[at] }} />,
    )}
  </>,
)
