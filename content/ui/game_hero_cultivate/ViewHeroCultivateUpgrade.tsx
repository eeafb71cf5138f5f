import { component } from '#views'
import { groove } from '../../art/frames'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Panel } from '../theme/Panel'
import { Caption } from '../theme/texts'
import { ItemHeroCardProgress } from './ItemHeroCardProgress'
import { ItemHeroUpgradeLevel } from './ItemHeroUpgradeLevel'
import { ItemHeroUpgradeSkill } from './ItemHeroUpgradeSkill'

const skills = { show_type: 'skills' }

/** The room for the piths is free. */
const inTheMiddle = { piths: { none: { move: [0, -26] as [number, number] } } }

/** What each level of a hero brings; or its super skills, over the next level of the one that is put on. */
export const ViewHeroCultivateUpgrade = component(
  {
    controllers: { show_type: ['level table', 'skills'], piths: ['none', 'offered'] },
    sample: [{}, { pages: skills }, { pages: { ...skills, piths: 'offered' } }],
  },
  <Panel titleName="txt_title" sample="hero_level_table" width={616} padding={16} gap={10}>
    <list
      name="list_info"
      of={ItemHeroUpgradeLevel}
      gap={8}
      stretch
      left={16}
      right={16}
      top={16}
      bottom={16}
      sample={5}
      show={{ show_type: 'level table' }}
    />
    <list name="choice_skill" of={ItemHeroUpgradeSkill} gap={6} height={462} sample={3} show={skills} />
    <column padding={[14, 6, 14, 6]} gap={4} align="center" show={skills}>
      <image fill src={groove()} />
      <ItemHeroCardProgress name="item_level" width={564} on={inTheMiddle} />
      <ButtonMain name="btn_level" title="hero_level_up" width={260} on={inTheMiddle} />
      <Caption
        name="txt_level"
        sample="open_super_skill_next_upLevel"
        left={20}
        right={20}
        top={20}
        bottom={20}
      />
    </column>
  </Panel>,
)
