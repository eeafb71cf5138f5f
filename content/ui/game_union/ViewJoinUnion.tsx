import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { SearchRow } from '../theme/guild'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemCheckUnion } from './ItemCheckUnion'

const waiting = { state: 'waiting' }

/** For a player without a guild. */
export const ViewJoinUnion = component(
  { width: 608, height: 860, controllers: { state: ['free', 'waiting', 'none'] } },
  <column fill gap={12}>
    <SearchRow />
    <row gap={10} padding={[0, 0, 0, 6]} show={{ state: ['free', 'none'] }}>
      <Caption text={['推荐公会', 'Guilds for you']} size={30} align={undefined} grow={1} />
      <ButtonSecond name="btn_refresh" title={['刷新', 'Refresh']} width={170} height={58} />
    </row>
    <list
      name="list_recommended_union"
      of={ItemCheckUnion}
      grow={1}
      gap={10}
      stretch
      selection="none"
      sample={4}
    />
    <column center gap={16} align="center" show={{ state: 'none' }}>
      <image src={icon('castle', 160)} />
      <Caption
        text={['暂无适合你的公会，可以自己创建', 'No suitable guilds yet. Create your own!']}
        width={560}
        height={44}
      />
    </column>
    <column center gap={16} align="center" show={waiting}>
      <image src={icon('hourglass-not-done', 160)} />
      <Caption
        name="txt_time"
        sample={['9分后可以加入公会', 'You can join a guild in 9m']}
        width={560}
        height={44}
      />
    </column>
    <Foot>
      <ButtonSecond
        name="btn_invited"
        title={['邀请', 'Invitations']}
        icon={icon('envelope', 42)}
        width={260}
      />
      <ButtonMain name="btn_create" title={['创建公会', 'Create a guild']} grow={1} />
    </Foot>
  </column>,
)
