import { component } from '#views'
import { TabCommon } from '../basic_component/TabCommon'
import { Panel, TabBar } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { PartnerButtons, TeamWithGem } from '../theme/timedModes'

const positions = [
  ['either', ['均可', 'Either']],
  ['home', ['主位', 'Lead']],
  ['away', ['副位', 'Second']],
] as const

/** Before a hunt: the team, the position, and with whom. */
export const ViewHuntingMatch = component(
  { width: 624, height: 560, controllers: { pos: positions.map(([page]) => page) } },
  <Panel fill title="event_10201" tint="green" padding={[16, 8, 16, 8]} gap={12}>
    <TeamWithGem />
    <Body text="hunting_pve_text_match_info" size={22} align="center" height={40} />
    <TabBar margin={[0, 12, 0, 12]}>
      {positions.map(([page, title]) => (
        <TabCommon name={`tab_${page}`} title={title} tab={['pos', page]} width={178} />
      ))}
    </TabBar>
    <Note text="hunting_pve_text_match_tip" size={20} align="center" height={36} />
    <PartnerButtons />
  </Panel>,
)
