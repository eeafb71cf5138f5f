import { button } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const kinds = {
  versus: ['crossed-swords', ['对战', 'Versus']],
  cooperation: ['handshake', ['合作', 'Co-op']],
  event: ['red-paper-lantern', ['合作活动', 'Co-op event']],
} as const

export const ItemLiveShareInvitate = button(
  {
    width: 532,
    height: 132,
    press: 0.97,
    controllers: { state: Object.keys(kinds), lock: ['open', 'trophies', 'closed'] },
  },
  <Card row fill>
    {Object.entries(kinds).map(([page, [picture, title]]) => (
      <row key={page} left={20} top={16} gap={18} show={{ state: page }}>
        <image src={icon(picture, 88)} />
        <Heading text={title} size={32} />
      </row>
    ))}
    <Amount
      right={20}
      top={42}
      width={150}
      picture={icon('trophy', 36)}
      text="text_cup"
      sample="600"
      color={theme.colours.ink}
      show={{ lock: 'trophies' }}
    />
    <Note
      name="txt_open"
      sample="live_share_invitate_activity_close"
      right={20}
      top={26}
      width={170}
      height={70}
      align="right"
      show={{ lock: 'closed' }}
    />
  </Card>,
)
