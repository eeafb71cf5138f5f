import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Host } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** A reward for the game's shortcut on the desktop. */
export const ViewQuickAddDesktop = component(
  { width: 560, height: 580, controllers: { state: ['add', 'claim'] } },
  <Panel fill title={['添加到桌面', 'Add to home screen']}>
    <Message
      text={['把游戏放到桌面，下次一点就到', 'Put the game on your home screen, one tap away']}
      over={<Host hero="twin" thing="mobile-phone" height={150} />}
    >
      <DropList width={400} align="center" />
    </Message>
    <Foot live>
      <ButtonMain name="btn_add" title={['添加', 'Add']} width={280} show={{ state: 'add' }} />
      <ButtonMain name="btn_get_reward" title={['领取', 'Claim']} width={280} show={{ state: 'claim' }} />
    </Foot>
  </Panel>,
)
