import { component } from '#views'
import { strip } from '../../art/frames'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemGridRender } from '../game_items/ItemGridRender'
import { Title } from '../theme/texts'

/** The bar above every game: its level, what it pays, and the ways out. */
export const ItemMiniGameHead = component(
  { width: 640, height: 120, controllers: { reward: ['open', 'taken'] } },
  <row fill padding={[0, 16, 8, 20]} gap={14}>
    <image fill src={strip('top')} />
    <Title name="txt_title" align={undefined} grow={1} sample={['第12关', 'Level 12']} />
    <ItemGridRender name="item_reward" show={{ reward: 'open' }} />
    <ButtonSecond name="btn_restart" title={['重来', 'Restart']} width={150} />
    <ButtonClose name="btn_close" />
  </row>,
)
