import { component } from '#views'
import { theme } from '../../theme'
import { Podium } from '../theme/leagues'
import { TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Quiet } from '../theme/texts'
import { ItemGodAndDevilPlayer } from './ItemGodAndDevilPlayer'

const rows = {
  of: ItemGodAndDevilPlayer,
  stretch: true,
  gap: 6,
  selection: 'none',
  fill: true,
  sample: 4,
} as const
const withPodium = { total: 'with podium' }

/** The rankings of players, guilds and the own guild's members. A list of players goes on under its podium. */
export const ViewGodAndDevilRank = component(
  { ...theme.stage, controllers: { total: ['with podium', 'list only'], none: ['filled', 'empty'] } },
  <Page title={['排行榜', 'Ranking']} backdrop="castle" gap={10}>
    <TabList titles={['god_vs_demon_tab_world', 'god_vs_demon_tab_guilds', 'god_vs_demon_tab_members']} />
    <stack grow={1}>
      <Podium height={274} step={34} left={0} right={0} top={50} show={withPodium} />
      <list name="list_member" {...rows} top={334} show={withPodium} />
      <list name="list_all" {...rows} show={{ total: 'list only' }} />
      <Quiet text="rank_empty" size={28} show={{ none: 'empty' }} />
    </stack>
    <ItemGodAndDevilPlayer name="item_player" />
  </Page>,
)
