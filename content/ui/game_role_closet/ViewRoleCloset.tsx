import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot, Page } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { ItemClosetChoose } from './ItemClosetChoose'
import { ItemClosetStage } from './ItemClosetStage'
import { ItemEquipment } from './ItemEquipment'

/** Of the fashions on the usual screen. On longer ones the figure gets as much more room as they do. */
const LIST_HEIGHT = 370

/** The player's figure over the fashions that it doesn't wear. */
export const ViewRoleCloset = component(
  { width: 640, height: 1136, controllers: { empty: ['fashions', 'none'] } },
  <Page
    title="closet_title"
    backdrop="deep"
    gap={8}
    head={
      <Caption
        name="txt_charm"
        sample="Charm 1200"
        color={theme.tints.gold[0]}
        size={30}
        align="right"
        width={240}
      />
    }
  >
    <ItemClosetStage name="item_stage" grow={1} />
    <row justify="between" padding={[0, 8, 0, 8]}>
      <Quiet name="txt_crit" sample="Crit damage +12.4%" size={22} width={400} height={30} />
      <Quiet name="txt_count" sample="14/24" size={22} align="right" width={120} height={30} />
    </row>
    <list
      name="list_choose"
      of={ItemClosetChoose}
      layout="row"
      gap={5}
      scroll={false}
      height={68}
      sample={7}
    />
    <stack grow={1} height={LIST_HEIGHT}>
      <image fill src={groove()} />
      <list
        name="list_equipment"
        of={ItemEquipment}
        layout="grid"
        gap={10}
        padding={14}
        selection="none"
        fill
        sample={8}
      />
      <column center gap={16} align="center" show={{ empty: 'none' }}>
        <image src={icon('t-shirt', 140)} />
        <Quiet text="closet_empty" size={26} align="center" width={500} />
      </column>
    </stack>
    <Foot>
      <ButtonSecond name="btn_preview" title={['图鉴', 'All looks']} width={240} />
      <ButtonMain name="btn_shop" title={['商店', 'Shop']} width={240} />
    </Foot>
  </Page>,
)
