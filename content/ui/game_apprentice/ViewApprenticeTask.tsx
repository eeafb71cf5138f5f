import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { TabList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Count, Quiet } from '../theme/texts'
import { ButtonGift } from './ButtonGift'
import { ItemApprenticeTaskList } from './ItemApprenticeTaskList'
import { ItemRoleLoader } from './ItemRoleLoader'

const Gift = ({ at, drawing, left }: { at: 1 | 2; drawing: string; left: number }) => (
  <>
    <ButtonGift name={`loader_gift${at}`} icon={icon(drawing, 68)} left={left} top={0} />
    <Count
      name={`txt_bar${at}`}
      sample="90"
      left={left}
      width={68}
      top={48}
      height={26}
      align="center"
      touchable={false}
    />
  </>
)

/** A pair at work. */
export const ViewApprenticeTask = component(
  {
    width: 608,
    height: 830,
    controllers: { btn_relieve_state: ['locked', 'relieve', 'graduate'], empty: ['tasks', 'none'] },
  },
  <column fill gap={10}>
    <Card look="lit" gap={0} padding={[12, 16, 14, 16]}>
      <row justify="between">
        <ItemRoleLoader name="item_own" />
        <column align="center" gap={4}>
          <image src={icon('handshake', 76)} />
          <ButtonSecond name="btn_chat" title={['私聊', 'Chat']} width={130} height={62} />
        </column>
        <ItemRoleLoader name="item_other" />
      </row>
      <stack height={74}>
        <ProgressCommon name="progress" left={8} width={530} top={20} />
        <Gift at={1} drawing="wrapped-gift" left={332} />
        <Gift at={2} drawing="graduation-cap" left={504} />
      </stack>
    </Card>
    <TabList titles={['apprentice_tab_required', 'apprentice_tab_elective']} />
    <list name="list_task" of={ItemApprenticeTaskList} gap={6} selection="none" grow={1} sample={3} />
    <Quiet
      text={[
        '师父一天未布置时，选修任务会自动出现',
        'If your mentor sets none for a day, some appear on their own',
      ]}
      size={24}
      align="center"
      left={0}
      right={0}
      top={500}
      height={76}
      show={{ empty: 'none' }}
    />
    <Foot>
      <ButtonSecond name="btn_register" title={['我的资料', 'Profile']} width={190} />
      <stack grow={1} align="stretch">
        <Quiet
          name="txt_lock"
          sample="apprentice_relieve_time"
          size={23}
          align="center"
          height={60}
          show={{ btn_relieve_state: 'locked' }}
        />
        <ButtonSecond
          name="btn_relieve"
          title="apprentice_relieve_title"
          fill
          show={{ btn_relieve_state: 'relieve' }}
        />
        <ButtonMain
          name="btn_gradu"
          icon={icon('graduation-cap', 42)}
          fill
          sample={{ title: 'apprentice_perfect' }}
          show={{ btn_relieve_state: 'graduate' }}
        />
      </stack>
    </Foot>
  </column>,
)
