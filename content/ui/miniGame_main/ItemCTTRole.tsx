import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { fadeOut } from '../theme/motion'
import { Count } from '../theme/texts'

/** A figure in a tower, under its points. */
export const ItemCTTRole = component(
  {
    width: 110,
    height: 140,
    passThrough: true,
    controllers: { side: ['hero', 'enemy', 'sleeper'] },
    transitions: { dead: [...fadeOut({ ms: 400 })] },
  },
  <>
    <ItemBoneBase name="item_bone" left={5} top={80} />
    <stack center="x" top={4} width={92} height={38}>
      <graph
        fill
        radius={19}
        color={theme.tints.blue[1]}
        line={[3, theme.colours.night]}
        on={{ side: { enemy: { color: theme.tints.red[1] }, sleeper: { color: theme.tints.grey[2] } } }}
      />
      <Count name="txt_hp" width={84} size={28} align="center" sample="1280" />
    </stack>
    <image right={-16} top={40} src={icon('zzz', 36)} show={{ side: 'sleeper' }} />
  </>,
)
