import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { ItemReturnSeventhSignInReward } from './ItemReturnSeventhSignInReward'
import { ItemReturnSignInReward } from './ItemReturnSignInReward'
import { TAB } from './sizes'

/** Seven days of presents. */
export const ViewCelebrationReturnSign = component(
  { ...TAB, controllers: { state: ['open', 'signed'] } },
  <column fill gap={14} justify="center">
    <list
      name="list_sign"
      of={ItemReturnSignInReward}
      layout="grid"
      align="center"
      gap={12}
      scroll={false}
      selection="none"
      height={380}
      sample={6}
    />
    <ItemReturnSeventhSignInReward name="item_last" alignSelf="center" margin={[0, 0, 10, 0]} />
    <Foot>
      <ButtonMain
        name="btn_ordinary"
        title="old_friends_tab_sign"
        width={340}
        on={{ state: { signed: { grayed: true } } }}
      />
    </Foot>
  </column>,
)
