/*
 * Stacks a row of relics, the text on the chosen one's effect, its name and progress, and its
 * attributes, with the controls for levelling at the bottom. Two controllers work independently:
 * state swaps those controls for a closing heading once all is done, while lock only changes the
 * look of the two texts, green for the level line in effect and a paler body while locked. The
 * relic list takes no selection of its own.
 */
import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemAttr } from '../basic_component/ItemAttr'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Foot } from '../theme/Page'
import { Body, Heading, Note } from '../theme/texts'
import { ButtonEquipmentSkill } from './ButtonEquipmentSkill'
import { ButtonEquipmentUpgrade } from './ButtonEquipmentUpgrade'

/**
 * Shared by the stone row and the foot with its buttons, so both leave together and the all done
 * heading has the bottom to itself. The word must match a page of state. Height is tight: the
 * list, texts, name row, attributes and stone row take 120 + 104 + 38 + 132 + 58 = 452 of 568,
 * leaving 116 for the foot and the gaps.
 */
const levelling = { state: 'levelling' }

/** A hero's relics, and the next level of the one under work. For paper. */
export const ItemEquipmentUpgrade = component(
  {
    width: 532,
    height: 568,
    controllers: { state: ['levelling', 'all done'], lock: ['locked', 'in effect'] },
  },
  <column fill gap={6} justify="between">
    <list
      name="skill_list"
      of={ButtonEquipmentSkill}
      layout="row"
      align="center"
      gap={14}
      scroll={false}
      selection="none"
      height={120}
      sample={4}
    />
    <column height={104} padding={[6, 14, 6, 14]}>
      <graph fill color={theme.colours.paperEdge} radius={18} />
      <Note
        name="txt_level"
        sample="Ring: Works from total level 30"
        height={30}
        on={{ lock: { 'in effect': { color: theme.tints.green[2] } } }}
      />
      <Body
        name="txt_info"
        sample="gear_info_817302"
        size={22}
        height={60}
        on={{ lock: { locked: { alpha: 0.7 } } }}
      />
    </column>
    <row gap={10} height={38}>
      <Heading name="txt_name" sample="Frost Bell Lv.3" size={26} width={290} height={38} />
      <ProgressCommon name="bar" grow={1} width={160} sample={{ title: 'Total 13/40' }} />
    </row>
    <list name="attr_list" of={ItemAttr} stretch scroll={false} height={132} sample={3} />
    <row gap={4} height={58} show={levelling}>
      <CheckBoxCommon name="btn_hook" grow={1} />
      <loader name="loader_stone" width={36} height={36} sample={icon('puzzle-piece', 36)} />
      <Body name="txt_stone_num" sample="50" size={24} width={56} height={34} />
    </row>
    <Foot gap={12} show={levelling}>
      <ButtonSecond name="btn_get" title={['获取', 'Get more']} width={180} />
      <ButtonEquipmentUpgrade name="btn_strengthen" />
    </Foot>
    <Heading
      text="relic_all_done"
      color={theme.tints.gold[2]}
      align="center"
      left={0}
      right={0}
      bottom={40}
      height={44}
      show={{ state: 'all done' }}
    />
  </column>,
)
