import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { Page } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { ItemLegendFace } from './ItemLegendFace'
import { ItemLegendMaterial } from './ItemLegendMaterial'
import { ItemLegendSkill } from './ItemLegendSkill'

const own = { mode: 'own' }

/** One legend gem: its skills by star, and the ways to make it better. */
export const ViewLegendStoneUpgrade = component(
  { width: 640, height: 1136, controllers: { mode: ['own', 'missing', 'look'] } },
  <Page title={['传奇宝石', 'Legend gem']} backdrop="deep" gap={8}>
    <ItemLegendFace name="item_gem" alignSelf="center" />
    <ButtonMain
      name="btn_set"
      sample={{ title: 'legend_gem_take_off' }}
      width={160}
      right={16}
      top={110}
      show={own}
    />
    <row justify="between" padding={[0, 8, 0, 8]}>
      <Caption
        name="txt_fight"
        sample="Power: 4000"
        color={theme.tints.gold[0]}
        align={undefined}
        width={220}
        height={36}
      />
      <Quiet name="txt_level" sample="All heroes' attack +0.2%" align="right" width={360} height={36} />
    </row>
    <list name="list_skill" of={ItemLegendSkill} gap={4} selection="none" grow={1} sample={4} />
    <stack height={204} align="stretch">
      <group name="group_own" gap={8} show={own}>
        <row justify="between">
          <CheckBoxCommon name="item_dust" pages={{ ground: 'dark' }} width={450} />
          <ItemLegendMaterial name="item_price" width={150} />
        </row>
        <row justify="around">
          <column align="center" gap={8}>
            <ItemLegendMaterial name="item_star" />
            <ButtonSecond name="btn_awaken" title={['升星', 'Star up']} width={260} />
          </column>
          <column align="center" gap={8}>
            <ItemLegendMaterial name="item_level" />
            <ButtonMain name="btn_strength" title={['升级', 'Level up']} width={260} />
          </column>
        </row>
      </group>
      <group name="group_missing" align="center" gap={8} show={{ mode: 'missing' }}>
        <ItemLegendMaterial name="item_fragment" />
        <ButtonMain name="btn_compound" sample={{ title: 'legend_gem_go_get' }} width={300} />
      </group>
      <Quiet text="legend_gem_source" size={24} align="center" show={{ mode: 'look' }} />
    </stack>
  </Page>,
)
