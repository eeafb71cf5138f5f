import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ItemMoney } from '../basic_component/ItemMoney'
import { Caption, Quiet } from '../theme/texts'

/**
 * Over a shelf: its name, how long its goods stay, what the player has to pay for them, and the video that brings others.
 */
export const ItemMallHeading = component(
  {
    width: 608,
    height: 92,
    controllers: { refresh: ['none', 'by video'], purse: ['none', 'shown'] },
    sample: [{ pages: { refresh: 'by video', purse: 'shown' } }, { pages: { purse: 'shown' } }],
  },
  <row fill padding={[14, 8, 0, 14]} gap={12}>
    <loader name="loader_icon" width={52} height={52} sample={icon('shopping-bags', 52)} />
    <column live grow={1} justify="center" height={70}>
      <Caption
        name="txt_title"
        sample={['每日精选', 'Daily picks']}
        size={30}
        align={undefined}
        height={38}
      />
      <Quiet name="txt_time" sample={['3小时20分后刷新', 'New in 3h 20m']} size={19} height={24} />
    </column>
    <row live right={0} top={16} bottom={0} width={320} gap={12} justify="end">
      <ItemMoney name="item_held" width={118} sample={{ txt_num: '1200' }} show={{ purse: 'shown' }} />
      <ButtonAd name="btn_refresh" width={190} height={62} show={{ refresh: 'by video' }} />
    </row>
  </row>,
)
