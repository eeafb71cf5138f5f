import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { ItemKingLeagueDanInfo } from './ItemKingLeagueDanInfo'

export const ViewKingLeagueDanInfo = component(
  {},
  <Panel title={['段位', 'Tiers']} tint="purple">
    <list
      name="list_dan"
      of={ItemKingLeagueDanInfo}
      gap={4}
      selection="none"
      grow={1}
      height={740}
      sample={6}
    />
    <Foot>
      <ButtonSecond name="btn_seasons" title={['赛季历史', 'Your seasons']} width={280} />
    </Foot>
  </Panel>,
)
