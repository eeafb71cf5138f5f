import { component } from '#views'
import { cloud } from '../../art/homeland'
import { theme } from '../../theme'
import { Backdrop } from '../theme/Page'
import { Caption } from '../theme/texts'
import { dawnHills } from './art'
import { ItemCTTRole } from './ItemCTTRole'
import { ItemCTTTower } from './ItemCTTTower'
import { ItemMiniGameHead } from './ItemMiniGameHead'

/** Two towers, and the hero who leaps from floor to floor. */
export const ViewClimbTheTowerMain = component(
  theme.stage,
  <>
    <Backdrop name="dawn" />
    <image right={40} top={190} src={cloud()} alpha={0.8} />
    <image center="x" bottom={0} src={dawnHills()} />
    <ItemCTTTower name="item_tower_left" left={36} bottom={116} />
    <ItemCTTTower name="item_tower_right" right={36} bottom={116} />
    <ItemCTTRole name="item_hero" left={56} top={872} touchable={false} />
    <Caption
      name="txt_guide"
      center="x"
      bottom={36}
      width={600}
      size={28}
      text={['点击比你弱的敌人，夺取它的力量', 'Tap a weaker enemy to take its strength']}
    />
    <ItemMiniGameHead name="item_head" left={0} right={0} top={0} />
  </>,
)
