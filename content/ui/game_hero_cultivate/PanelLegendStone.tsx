import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { pointer } from '../../art/marks'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBtnTeam } from '../basic_component/ItemBtnTeam'
import { ItemLargeLegendStone } from '../basic_component/ItemLargeLegendStone'
import { ItemLegendStone } from '../basic_component/ItemLegendStone'
import { Host, HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { Section, Sheet } from '../theme/Panel'
import { Caption, Quiet } from '../theme/texts'
import { ItemGemMaterial } from './ItemGemMaterial'
import { ItemLegendHero } from './ItemLegendHero'

const Materials = ({ name }: { name: string }) => (
  <list
    name={name}
    of={ItemGemMaterial}
    layout="row"
    gap={8}
    scroll={false}
    selection="none"
    width={496}
    height={48}
    sample={3}
  />
)

/** The gem of the default array, over the lists of all others. */
export const PanelLegendStone = component(
  {
    width: 608,
    height: 790,
    controllers: { empty: ['gems', 'none'], show: ['gems', 'materials'], gem_tab: ['open', 'locked'] },
    transitions: {
      set: [
        { child: 'item_stone', property: 'move', ms: 420, from: [160, 320], to: [0, 0], ease: 'cubicOut' },
        { child: 'item_stone', property: 'scale', ms: 420, from: [1.3, 1.3], to: [1, 1] },
      ],
    },
  },
  <>
    <column fill gap={6} show={{ gem_tab: 'open' }}>
      <image left={0} right={0} top={0} height={258} src={groove()} />
      <row height={258} padding={[4, 8, 10, 16]} gap={8}>
        <column grow={1} gap={6}>
          <list
            name="list_team"
            of={ItemBtnTeam}
            layout="row"
            gap={4}
            scroll={false}
            height={76}
            sample={5}
          />
          <row gap={16}>
            <ItemLegendStone name="item_stone" />
            <column grow={1} gap={4}>
              <list
                name="list_hero"
                of={ItemLegendHero}
                layout="row"
                gap={4}
                scroll={false}
                height={64}
                sample={5}
              />
              <Caption
                name="txt_gemInfo"
                sample="legend_gem_none_worn"
                size={22}
                align={undefined}
                height={92}
              />
            </column>
          </row>
        </column>
        <column gap={8}>
          <ButtonIcon name="btn_info" icon={icon('gem-dust', 76)} title={['材料', 'Materials']} />
          <ButtonIcon name="btn_go" icon={icon('gem-ticket', 76)} title={['抽取', 'Draw']} />
        </column>
      </row>
      <TabList titles={['legend_gem_list_owned', 'legend_gem_list_missing']} />
      <stack grow={1}>
        <HostBelow hero="unicorn" thing="legend-gem" height={180} bottom={8} />
        <list
          name="list_stone"
          of={ItemLargeLegendStone}
          layout="grid"
          gap={[14, 44]}
          padding={[12, 20, 8, 20]}
          selection="none"
          fill
          sample={6}
        />
        <column center gap={16} align="center" show={{ empty: 'none' }}>
          <Host hero="unicorn" thing="legend-gem" />
          <Quiet text={['这里没有更多宝石', 'No more gems here']} size={26} />
        </column>
      </stack>
      <group name="panel_materials" right={4} top={132} show={{ show: 'materials' }}>
        <Sheet>
          <image right={34} top={-14} src={pointer('up')} />
          <Section title="legend_stone_have_materials_base">
            <Materials name="list_materials_base" />
          </Section>
          <Section title="legend_stone_have_materials_awaken">
            <Materials name="list_materials_awaken" />
          </Section>
          <row gap={16} justify="center">
            <ButtonSecond name="btn_resolve" title="legend_gem_resolve" width={236} />
            <ButtonSecond name="btn_synth" title="legend_gem_synth" width={236} />
          </row>
        </Sheet>
      </group>
    </column>
    <column fill align="center" justify="center" gap={20} show={{ gem_tab: 'locked' }}>
      <stack width={260} height={260}>
        <image center src={glow()} width={340} height={340} />
        <image left={-34} top={78} rotation={-14} src={icon('tide-gem', 120)} />
        <image right={-34} top={78} rotation={14} src={icon('ember-gem', 120)} />
        <image center src={icon('rose-gem', 170)} />
        <image right={20} bottom={20} src={icon('locked', 76)} />
      </stack>
      <Caption name="txt_gem_score" sample="legend_gem_locked_tips" width={580} height={44} />
      <Caption
        name="txt_gem_tips"
        text={['终身卡可以立即开启', 'The lifetime card unlocks them right away']}
        width={580}
        height={44}
      />
      <ButtonMain name="btn_jump_lifeCard" title={['终身卡', 'Lifetime card']} width={300} />
    </column>
  </>,
)
