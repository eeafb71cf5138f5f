import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { paleWhenClaimed } from '../theme/cells'
import { Host } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** The anniversary's present, and the ways to two of its events. */
export const ViewCelebrationNewMain = component(
  { controllers: { state: ['open', 'claimed'] } },
  <Panel title="entrance_anniversaryGift" tint="red" gap={18}>
    <stack height={190}>
      <image src={glow()} width={280} height={280} />
      <image left={70} top={50} rotation={-14} src={icon('balloon', 90)} />
      <image right={70} top={50} rotation={14} src={icon('confetti-ball', 90)} />
      <Host hero="bigShot" thing="birthday-cake" />
    </stack>
    <Body
      text={['感谢一路相伴，请收下这份心意！', 'Thank you for playing. This is for you!']}
      align="center"
      height={40}
    />
    <DropList name="list_anniversary_award" align="center" gap={16} on={paleWhenClaimed} />
    <stack height={76}>
      <ButtonMain name="btn_receive" title="mall_claim" width={300} show={{ state: 'open' }} />
      <image src={done(64)} show={{ state: 'claimed' }} />
    </stack>
    <Foot live>
      <ButtonSecond name="btn_friends" title="entrance_oldFriends" width={250} />
      <ButtonSecond name="btn_celebration" title="entrance_train" width={250} />
    </Foot>
  </Panel>,
)
