import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemTask } from '../basic_component/ItemTask'
import { Caption } from '../theme/texts'

/** A day's task; until its day has come it lies under a veil. */
export const ItemHeroRoadTask = component(
  { width: 608, height: 168, controllers: { lock: ['open', 'locked'], special_tab: ['usual', 'special'] } },
  <>
    <ItemTask name="item_task" fill />
    <image left={-4} top={-10} src={icon('glowing-star', 34)} show={{ special_tab: 'special' }} />
    <row left={130} right={14} top={56} height={92} gap={8} justify="center" show={{ lock: 'locked' }}>
      <graph fill color={theme.colours.night} radius={18} />
      <image src={icon('locked', 44)} />
      <Caption name="txt_str" sample="txt_open_last_task" size={21} width={370} height={80} />
    </row>
  </>,
)
