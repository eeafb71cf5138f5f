import { component } from '#views'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { TimeLeft } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemUnionBoxList } from './ItemUnionBoxList'
import { ItemUnionDanLoader } from './ItemUnionDanLoader'

/** The guild's grade and medals over the season's boxes. */
export const ViewUnionBox = component(
  { width: 608, height: 900, controllers: { state: ['in view', 'further up'] } },
  <column fill gap={10}>
    <Card row look="lit" gap={16} padding={[12, 16, 20, 16]}>
      <ItemUnionDanLoader name="item_duan_loader" />
      <column grow={1} gap={10}>
        <row gap={8}>
          <image src={icon('sports-medal', 48)} />
          <Heading name="txt_current_medal" sample="1520" size={36} grow={1} height={50} />
          <ButtonSecond
            name="btn_get_way"
            sample={{ title: ['今日 120/120', 'Today 120/120'] }}
            width={200}
            height={58}
          />
        </row>
        <row justify="between">
          <TimeLeft label="UI_describe_118" width={300} justify="start" />
          <ButtonHelp name="btn_detail" />
        </row>
      </column>
    </Card>
    <stack grow={1}>
      <list name="list_union_box" of={ItemUnionBoxList} fill selection="none" sample={3} />
      <image src={mark('up', 56)} left={27} top={0} show={{ state: 'further up' }} />
    </stack>
  </column>,
)
