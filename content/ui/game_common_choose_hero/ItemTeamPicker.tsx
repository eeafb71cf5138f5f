import { component } from '#views'
import { groove } from '../../art/frames'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ItemFightValueLeft } from '../basic_component/ItemFightValueLeft'
import { ItemLegendStone } from '../basic_component/ItemLegendStone'
import { TabList } from '../theme/lists'
import { Quiet } from '../theme/texts'
import { ItemCommonChooseHero } from './ItemCommonChooseHero'

/** What all pickers have: a team with its gem and buttons, over the heroes to choose from. */
export const ItemTeamPicker = component(
  { width: 608, height: 800, controllers: { empty: ['heroes', 'none'] } },
  <column fill gap={8}>
    <column padding={[12, 18, 8, 18]}>
      <image fill src={groove()} />
      <list
        name="list_select_me"
        of={ItemCommonChooseHero}
        layout="row"
        gap={8}
        scroll={false}
        selection="none"
        height={130}
        sample={5}
      />
      <row gap={4} height={116}>
        <ItemFightValueLeft name="itemFightValue" />
        <list
          name="list_buttons"
          of={ButtonIcon}
          layout="row"
          scroll={false}
          selection="none"
          grow={1}
          padding={[8, 0, 0, 0]}
          height={114}
          sample={3}
        />
        <stack width={84} height={110}>
          <ItemLegendStone name="item_gem" center scale={0.74} />
        </stack>
      </row>
    </column>
    <TabList name="list_quality" titles={['common_all']} />
    <stack grow={1}>
      <list
        name="list_hero"
        of={ItemCommonChooseHero}
        layout="grid"
        gap={[4, 12]}
        padding={[4, 10, 4, 10]}
        selection="none"
        fill
        sample={15}
      />
      <Quiet text={['没有这类英雄', 'None of these yet']} size={26} show={{ empty: 'none' }} />
    </stack>
  </column>,
)
