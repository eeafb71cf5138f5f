import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Body, Note } from '../theme/texts'

/** A hero's attack at one merge level. */
export const ItemHeroCultivateOnceLStar = component(
  { width: 132, height: 90 },
  <column fill justify="center" gap={2}>
    <graph fill color={theme.colours.paperEdge} radius={16} />
    <Note name="txt_info_1" sample="Lv.7" align="center" height={28} />
    <row live gap={4} justify="center" height={34}>
      <image src={icon('crossed-swords', 26)} />
      <Body name="txt_value_1" sample="4500" size={24} />
    </row>
  </column>,
)
