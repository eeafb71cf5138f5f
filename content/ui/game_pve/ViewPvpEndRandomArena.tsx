import { component } from '#views'
import { theme } from '../../theme'
import { EndButtons, endPages, endStart, RewardTiles } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Quiet } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'
import { ItemPvpEndRandomArenaResult } from './ItemPvpEndRandomArenaResult'

/** The end of a battle in one of the timed arenas. */
export const ViewPvpEndRandomArena = component(
  {
    ...theme.stage,
    clip: true,
    controllers: endPages,
    transitions: { start: endStart('result_other', 'result_me', 'list_reward') },
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[30, 0, 0, 0]} gap={10}>
      <ItemPvpEndBanner name="item_banner" margin={[0, 0, 20, 0]} />
      <ItemPvpEndRandomArenaResult name="result_other" pages={{ camp_type: 'other side' }} />
      <ItemPvpEndRandomArenaResult name="result_me" />
      <Quiet
        name="text_other_show_id"
        sample={['对手ID：10482913', 'Opponent ID: 10482913']}
        size={18}
        align="center"
        height={26}
      />
      <group name="group_reward">
        <Card height={180} padding={[14, 12, 10, 12]}>
          <RewardTiles />
        </Card>
      </group>
      <EndButtons />
    </column>
  </>,
)
