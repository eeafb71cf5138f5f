import { component } from '#views'
import { whole } from '../../skeletons/portrait'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** The invitation to the game's community. */
export const ViewTapCommunity = component(
  { width: 560, height: 580 },
  <Panel fill title={['官方社区', 'Community']}>
    <Message
      text={['攻略、福利和同好都在社区等你', 'Guides, gifts and other players are waiting']}
      over={<loader name="loader_tap" width={220} height={220} sample={whole('company', 220)} />}
    ></Message>
    <Foot live>
      <ButtonMain name="btn_confrim" title={['去看看', 'Have a look']} width={280} />
    </Foot>
  </Panel>,
)
