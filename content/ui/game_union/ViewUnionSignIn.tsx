import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ProgressNum } from '../basic_component/ProgressNum'
import { claimLooks, trackStates } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Caption, Heading, Quiet } from '../theme/texts'
import { ItemUnionChest } from './ItemUnionChest'
import { ItemUnionSignIn } from './ItemUnionSignIn'

/** The day's sign-ins, and the chest that they fill. */
export const ViewUnionSignIn = component(
  { width: 608, height: 900, controllers: { today: ['some', 'nobody'], state: trackStates } },
  <column fill gap={12}>
    <Card row looks={claimLooks} gap={16} padding={[14, 24, 24, 16]}>
      <ItemUnionChest name="item_signin_reward" />
      <column grow={1} gap={10}>
        <Heading name="txt_union_signIn_reward" sample="Sign-in chest Lv.3" height={38} />
        <DropList />
        <ProgressNum name="pro_sentiment" pages={{ tint: 'gold' }} width={400} />
      </column>
    </Card>
    <Caption text={['今日已签到', 'Here today']} size={30} align={undefined} margin={[0, 0, 0, 6]} />
    <stack grow={1}>
      <list
        name="list_union_people_signIn"
        of={ItemUnionSignIn}
        layout="grid"
        gap={8}
        fill
        selection="none"
        sample={7}
        show={{ today: 'some' }}
      />
      <Quiet
        text={['还没有人签到', 'Nobody yet. Be the first!']}
        size={28}
        align="center"
        show={{ today: 'nobody' }}
      />
    </stack>
    <Quiet
      name="txt_union_signIn_hint"
      sample="You have signed in 3 days in a row"
      size={23}
      align="center"
      height={32}
    />
    <Foot>
      <ButtonMain
        name="btn_signIn"
        icon={icon('spiral-calendar', 42)}
        width={380}
        sample={{ title: 'Sign in: +10' }}
      />
    </Foot>
  </column>,
)
