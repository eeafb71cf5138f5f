import { component } from '#views'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A row of the task list: the box that a video opens, a few times a day. */
export const ItemTaskTimeBox = component(
  { width: 540, height: 124, controllers: { state: ['box ready', 'cooling down', 'all opened'] } },
  <Card row fill gap={12} padding={[10, 14, 16, 14]}>
    <ItemSlot />
    <column grow={1} gap={2}>
      <row gap={6} height={34}>
        <image src={icon('toolbox', 32)} />
        <Heading name="txt_title" text={['惊喜宝箱', 'Bonus chest']} size={24} grow={1} height={34} />
      </row>
      <stack height={30} align="stretch">
        <Note text={['可以开启了', 'Ready to open']} size={20} height={30} show={{ state: 'box ready' }} />
        <Note name="txt_time" sample="09:59" size={20} height={30} show={{ state: 'cooling down' }} />
        <Note text={['明天再来', 'More tomorrow']} size={20} height={30} show={{ state: 'all opened' }} />
      </stack>
      <ProgressCommon name="progress" width={240} height={30} sample={{ title: '2/5' }} />
    </column>
    <stack width={156}>
      <ButtonAd
        name="btn_video"
        title={['开启', 'Open']}
        width={156}
        on={{ state: { 'cooling down': { grayed: true }, 'all opened': { grayed: true } } }}
      />
      <image src={done(44)} right={-6} top={-10} show={{ state: 'all opened' }} />
    </stack>
  </Card>,
)
