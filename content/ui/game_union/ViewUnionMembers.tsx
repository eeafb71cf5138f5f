import { component } from '#views'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemUnionInfo } from './ItemUnionInfo'
import { ItemUnionMember } from './ItemUnionMember'

/** The own guild's card and its members. */
export const ViewUnionMembers = component(
  { width: 608, height: 900 },
  <column fill gap={10}>
    <ItemUnionInfo name="item_info" alignSelf="stretch" width={608} />
    <row padding={[0, 0, 0, 6]}>
      <Caption text={['成员', 'Members']} size={30} align={undefined} grow={1} />
      <ButtonSecond
        name="btn_refresh"
        icon={mark('swap')}
        width={340}
        height={58}
        sample={{ title: 'sociaty_player_sort6' }}
      />
    </row>
    <list name="list_heros" of={ItemUnionMember} grow={1} gap={8} stretch selection="none" sample={4} />
    <Foot>
      <ButtonSecond name="btn_management" title={['管理', 'Manage']} icon={icon('gear', 42)} width={260} />
      <ButtonMain name="btn_union_donation" title={['捐献', 'Donate']} grow={1} />
    </Foot>
  </column>,
)
