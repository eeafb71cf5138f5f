import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonDropDown } from '../basic_component/ButtonDropDown'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { Amount } from '../theme/Amount'
import { wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'
import { ButtonHeroSort } from './ButtonHeroSort'

/** What stands above the player's heroes: the team's buttons, and in one line how many there are and the filters. */
export const ItemHeroCultivateHaveHero = component(
  {
    width: 608,
    height: 176,
    controllers: { ideas: ['still', 'calling'] },
    transitions: {
      call: { auto: -1, page: ['ideas', 'calling'], steps: wiggle({ child: 'btn_cardgroup', at: 1500 }) },
    },
  },
  <column gap={8}>
    <row height={106}>
      <ButtonIcon
        name="btn_cardgroup"
        title={['推荐阵容', 'Ideas']}
        icon={icon('light-bulb', 76)}
        margin={[0, 14, 0, 2]}
      />
      <list
        name="list_buttons"
        of={ButtonIcon}
        layout="row"
        gap={2}
        selection="none"
        grow={1}
        height={120}
        padding={[12, 6, 0, 6]}
        margin={[-8, 0, 0, -6]}
        sample={3}
      />
    </row>
    <row gap={4} height={62} padding={[0, 2, 0, 6]}>
      <column grow={1}>
        <Caption
          name="txt_title"
          sample={['已拥有 60/60', 'Owned 60/60']}
          size={18}
          fit="shrink"
          align={undefined}
          height={28}
        />
        <Amount text="txt_pith" icon="loader_pith" sample="5000" size={20} justify="start" height={30} />
      </column>
      <ButtonDropDown name="check_quality" width={141} />
      <ButtonDropDown name="check_job" width={141} />
      <ButtonHeroSort name="btn_sort" />
      <ButtonHelp name="btn_prompt" />
    </row>
  </column>,
)
