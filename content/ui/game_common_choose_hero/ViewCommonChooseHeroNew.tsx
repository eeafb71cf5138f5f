import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemLegendHero } from '../game_hero_cultivate/ItemLegendHero'
import { Foot, Page } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemTeamPicker } from './ItemTeamPicker'

/** Picks the team of a mode. */
export const ViewCommonChooseHeroNew = component(
  { width: 640, height: 1136 },
  <Page title={['选择英雄', 'Choose heroes']} gap={8}>
    <Caption name="bubble" sample="hero_picker_tip" size={22} height={60} />
    <ItemTeamPicker name="item_picker" grow={1} />
    <Foot live>
      <column name="group_disable" width={290} height={96}>
        <Caption text="hero_picker_barred" size={20} height={28} />
        <list
          name="list_disable"
          of={ItemLegendHero}
          layout="row"
          align="center"
          selection="none"
          height={64}
          sample={3}
        />
      </column>
      <ButtonMain name="btn_confirm" title="answer_choose" width={300} />
    </Foot>
  </Page>,
)
