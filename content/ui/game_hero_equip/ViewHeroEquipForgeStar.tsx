import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemAttr } from '../basic_component/ItemAttr'
import { Foot } from '../theme/Page'
import { Card, Panel } from '../theme/Panel'
import { ItemEquipSummary } from './ItemEquipSummary'
import { ItemForgeStar } from './ItemForgeStar'
import { ItemListEquipForge } from './ItemListEquipForge'

/** What the next star of a piece costs and brings. */
export const ViewHeroEquipForgeStar = component(
  { controllers: { show_btn: ['lacking', 'ready'] } },
  <Panel title={['装备升星', 'Forge a star']} tint="gold" gap={12}>
    <ItemEquipSummary name="item_summary" />
    <list
      name="list_star"
      of={ItemForgeStar}
      layout="row"
      align="center"
      gap={8}
      scroll={false}
      height={52}
      sample={5}
    />
    <list name="list_lv_info" of={ItemAttr} stretch scroll={false} height={132} sample={3} />
    <Card>
      <list
        name="list_forge"
        of={ItemListEquipForge}
        layout="row"
        align="center"
        gap={24}
        scroll={false}
        selection="none"
        height={140}
        sample={2}
      />
    </Card>
    <Foot>
      <ButtonMain
        name="btn_forge"
        title={['升星', 'Forge']}
        width={280}
        on={{ show_btn: { lacking: { grayed: true } } }}
      />
    </Foot>
  </Panel>,
)
