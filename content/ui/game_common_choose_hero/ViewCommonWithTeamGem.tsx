import { component } from '#views'
import { groove } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemLargeLegendStone } from '../basic_component/ItemLargeLegendStone'
import { ItemLegendStone } from '../basic_component/ItemLegendStone'
import { HeroRow } from '../theme/HeroRow'
import { Foot, Page } from '../theme/Page'
import { TeamTabs } from '../theme/teams'
import { Caption } from '../theme/texts'

/** Gives each team one legend gem. */
export const ViewCommonWithTeamGem = component(
  { width: 640, height: 1136, controllers: { empty: ['gems', 'no gem'] } },
  <Page title="item_fight_value_tip_gem" backdrop="castle" gap={12}>
    <column live justify="center" gap={12}>
      <TeamTabs name="list_select_team" />
      <column padding={18} gap={12}>
        <image fill src={groove()} />
        <HeroRow name="list_hero" gap={13} />
        <row gap={20}>
          <ItemLegendStone name="item_gem" />
          <richtext
            name="txt_gemInfo"
            size={22}
            color={theme.colours.white}
            valign="middle"
            grow={1}
            height={150}
          />
        </row>
      </column>
    </column>
    <list
      name="list_gems"
      of={ItemLargeLegendStone}
      layout="grid"
      gap={[14, 44]}
      padding={[12, 20, 8, 20]}
      grow={1}
      sample={7}
    />
    <Caption
      text="common_team_gem_no_have_up"
      left={0}
      right={0}
      top={600}
      height={40}
      show={{ empty: 'no gem' }}
    />
    <Foot>
      <ButtonMain name="btn_equip" title="answer_save" width={300} />
    </Foot>
  </Page>,
)
