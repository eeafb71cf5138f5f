import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { ItemReturnSignInReward } from './ItemReturnSignInReward'
import { TAB } from './sizes'

/** Seven days of presents. */
export const ViewCelebrationReturnSign = component(
  { ...TAB, controllers: { state: ['open', 'signed'] } },
  <column fill gap={24} justify="center">
    <list
      name="list_sign"
      of={ItemReturnSignInReward}
      layout="grid"
      align="center"
      gap={12}
      scroll={false}
      selection="none"
      height={576}
      sample={7}
    />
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
