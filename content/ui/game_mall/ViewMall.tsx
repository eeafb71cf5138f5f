import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { homeBars } from '../theme/home'
import { TabList } from '../theme/lists'
import { Backdrop } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemMallWares } from './ItemMallWares'

/** The shop: its tabs, and the shelves of the open one. */
export const ViewMall = component(
  { width: 640, height: 1136, controllers: { gem_tab: ['open', 'locked'] } },
  <column fill padding={[homeBars.top, 0, homeBars.bottom, 0]} gap={6}>
    <Backdrop name="castle" foot={homeBars.bottom} />
    <TabList
      name="tab_list"
      margin={[0, 8, 0, 8]}
      titles={[
        ['商店', 'Shop'],
        ['钻石', 'Diamonds'],
      ]}
    />
    <list
      name="list_mall"
      of={ItemMallWares}
      grow={1}
      gap={12}
      align="center"
      selection="none"
      padding={[0, 0, 40, 0]}
      show={{ gem_tab: 'open' }}
      sample={2}
    />
    <column center gap={24} align="center" show={{ gem_tab: 'locked' }}>
      <image src={icon('locked', 180)} />
      <Caption name="txt_gem_tips" sample="gem_system_need_by_life_card_tips" width={520} height={80} />
      <ButtonMain name="btn_jump_lifeCard" title="mall_card_lifetime" width={320} />
    </column>
  </column>,
)
