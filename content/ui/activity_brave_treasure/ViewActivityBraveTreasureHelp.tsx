import { component } from '#views'
import { DropList } from '../theme/lists'
import { Panel, Section } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ItemBraveTreasureRateGoods } from './ItemBraveTreasureRateGoods'

export const ViewActivityBraveTreasureHelp = component(
  {},
  <Panel title="luck_raffle_text_help_info">
    <Note name="txt_content" text="brave_treasure_txt_info" size={22} height={96} />
    <row>
      <Heading text="brave_treasure_txt_super_rate" grow={1} />
      <Body name="txt_rate" sample={['概率：8%', 'Chance: 8%']} align="right" width={240} height={40} />
    </row>
    <DropList name="list_grand" layout="grid" align="center" height={392} />
    <Section title="brave_treasure_txt_normal_rate">
      <list
        name="list_goods"
        of={ItemBraveTreasureRateGoods}
        layout="row"
        align="center"
        gap={8}
        selection="none"
        height={130}
        sample={5}
      />
    </Section>
  </Panel>,
)
