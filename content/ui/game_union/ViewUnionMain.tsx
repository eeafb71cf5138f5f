import { component } from '#views'
import { theme } from '../../theme'
import { guildBars } from '../theme/guild'
import { homeBars } from '../theme/home'
import { Backdrop } from '../theme/Page'
import { ViewJoinUnion } from './ViewJoinUnion'
import { ViewUnionChatMain } from './ViewUnionChatMain'
import { ViewUnionTab } from './ViewUnionTab'

const sides = { left: 16, right: 16 }

/** The sixth tab. */
export const ViewUnionMain = component(
  { ...theme.stage, controllers: { state: ['join', 'member'] } },
  <>
    <Backdrop name="castle" foot={guildBars.bottom} />
    <ViewJoinUnion
      name="item_join_union"
      {...sides}
      top={homeBars.top}
      bottom={guildBars.bottom + 6}
      show={{ state: 'join' }}
    />
    <ViewUnionChatMain name="item_union_chat" {...sides} {...guildBars} />
    <ViewUnionTab name="item_union_tab" {...sides} top={homeBars.top} show={{ state: 'member' }} />
  </>,
)
