import { component } from '#views'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Field } from '../theme/Field'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemOldFriendsPresent } from './ItemOldFriendsPresent'
import { TAB } from './sizes'

/** Where a friend's invite code is entered. */
export const ViewCelebrationBound = component(
  { ...TAB, controllers: { isBound: ['free', 'bound'] } },
  <column fill gap={28} justify="center">
    <ItemOldFriendsPresent name="present" title={['绑定好友即可获得', "For a friend's invite code"]} />
    <stack height={190} align="stretch">
      <group gap={24} show={{ isBound: 'free' }}>
        <Field name="txt_friend_id" prompt={['输入好友的邀请码', "Your friend's invite code"]} height={84} />
        <Foot>
          <ButtonMain name="btn_bound" title={['绑定', 'Link']} width={340} />
        </Foot>
      </group>
      <column center align="center" gap={12} touchable={false} show={{ isBound: 'bound' }}>
        <image src={done(80)} />
        <Caption
          name="txt_bound"
          text={['你们又是战友了！', 'Together again!']}
          size={32}
          width={500}
          height={48}
        />
      </column>
    </stack>
  </column>,
)
