import { component } from '#views'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

const soon = (look: object) => ({ open: { 'coming soon': look } })

/** The heading of a group of cards. */
export const ViewActivityTitle = component(
  { width: 608, height: 52, controllers: { open: ['coming soon', 'open now'] } },
  <row fill gap={10} padding={[0, 0, 0, 8]}>
    <image src={icon('fire', 40)} on={soon({ src: icon('hourglass-not-done', 40) })} />
    <Caption
      text={['正在进行', 'On now']}
      on={soon({ text: ['即将开启', 'Coming soon'] })}
      size={30}
      align={undefined}
      grow={1}
    />
  </row>,
)
