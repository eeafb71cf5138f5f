import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemHead } from '../basic_component/ItemHead'
import { Figure } from '../theme/guild'
import { Body } from '../theme/texts'

/** What one guest adds. Whoever does not count is pale. */
export const ItemUnionFeastGuest = component(
  { width: 540, height: 68, controllers: { addition: ['does not count', 'counts'] } },
  <row fill gap={10} padding={[0, 16, 0, 16]}>
    <ItemHead name="item_head" width={60} height={60} />
    <Body name="txt_name" sample="小火龙勇士" size={22} grow={1} height={34} />
    <image name="img_host" src={icon('crown', 30)} />
    <Figure picture="crossed-swords" name="txt_fightValue" sample="12,000" width={116} />
    <Body
      name="txt_value_s"
      sample="+12.26%"
      size={23}
      align="right"
      color={theme.tints.green[2]}
      width={110}
      height={34}
      on={{ addition: { 'does not count': { alpha: 0.35 } } }}
    />
  </row>,
)
