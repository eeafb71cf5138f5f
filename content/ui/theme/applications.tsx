import { type ComponentSource, component, type Label } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { Empty } from './lists'
import { Foot } from './Page'
import { Panel } from './Panel'

const filled = { list_state: 'people' }

/** Those who have applied to the player, who may also turn all away. */
export const applications = (title: Label, row: ComponentSource): ComponentSource =>
  component(
    {
      width: 604,
      height: 860,
      controllers: { list_state: ['nobody', 'people'] },
      sample: [{ pages: filled }, {}],
    },
    <Panel fill title={title} padding={16}>
      <list name="list_people" of={row} gap={8} stretch selection="none" grow={1} sample={3} show={filled} />
      <Foot justify="between">
        <CheckBoxCommon name="btn_not_accept" title={['不再接受申请', 'Stop taking requests']} width={290} />
        <ButtonSecond name="btn_refuse_all" title={['全部拒绝', 'Decline all']} width={220} show={filled} />
      </Foot>
      <Empty
        picture="open-mailbox-with-lowered-flag"
        text={['暂无申请', 'No requests']}
        show={{ list_state: 'nobody' }}
      />
    </Panel>,
  )
