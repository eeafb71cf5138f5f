import { component } from '#views'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSelectSkill } from './ButtonSelectSkill'
import { ItemMythicPlusSkillInfo } from './ItemMythicPlusSkillInfo'
import { ItemMythicSkillInfo } from './ItemMythicSkillInfo'

/** The player's skill, and above it the effects to choose from. */
export const ItemMythicPlayerSkill = component(
  {
    width: 460,
    height: 426,
    passThrough: true,
    controllers: { is_showList: ['list closed', 'list open'] },
    sample: { pages: { is_showList: 'list open' } },
  },
  <>
    <list
      name="list_skillEffect"
      of={ItemMythicPlusSkillInfo}
      scroll={false}
      selection="none"
      left={-6}
      top={0}
      width={460}
      height={350}
      sample={3}
      show={{ is_showList: 'list open' }}
    />
    <ItemMythicSkillInfo name="item_skillInfo" right={58} bottom={0} />
    <ButtonSelectSkill name="btn_selectSkill" right={0} bottom={6} />
    <ButtonHelp name="btn_skillListInfo" right={0} bottom={64} show={{ is_showList: 'list closed' }} />
  </>,
)
