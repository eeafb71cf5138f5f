import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Body, Note } from '../theme/texts'

/** A hero's attack at one merge level, and what else that gives. */
export const ItemHeroCultivateOnceLStar = component(
  {
    width: 132,
    height: 94,
    controllers: { state: ['attack alone', 'more'] },
    sample: ['attack alone', 'more'].map(state => ({ pages: { state } })),
  },
  <column fill live justify="center">
    <graph fill color={theme.colours.paperEdge} radius={16} />
    <Note name="txt_level" sample={['7星', 'Star 7']} align="center" height={28} />
    <row live gap={4} justify="center" height={34}>
      <image src={icon('crossed-swords', 26)} />
      <Body name="txt_attack" sample="4500" size={24} />
    </row>
    <Note
      name="txt_more"
      sample={['暴击率 55%', 'Crit rate 55%']}
      size={18}
      align="center"
      height={24}
      show={{ state: 'more' }}
    />
  </column>,
)
