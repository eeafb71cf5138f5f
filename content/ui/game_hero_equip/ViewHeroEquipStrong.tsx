import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemAttr } from '../basic_component/ItemAttr'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { EquipGrid } from '../theme/EquipGrid'
import { Empty } from '../theme/lists'
import { fadeOut, popIn } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ItemEquipSummary } from './ItemEquipSummary'

/** Feeds experience and other pieces to one piece. */
export const ViewHeroEquipStrong = component(
  {
    controllers: { is_have: ['food', 'none'] },
    transitions: {
      play: [...popIn({ child: 'img_light', ms: 400 }), ...fadeOut({ child: 'img_light', at: 400, ms: 300 })],
    },
  },
  <Panel title={['装备强化', 'Strengthen']} gap={8}>
    <ItemEquipSummary name="item_summary" />
    <image
      name="img_light"
      left={-50}
      top={-48}
      width={240}
      height={240}
      src={rays(theme.tints.gold[0])}
      alpha={0}
    />
    <row gap={10} height={40}>
      <Heading name="txt_level_num" sample="Lv.12" width={90} height={40} />
      <ProgressCommon name="bar_green" grow={1} sample={{ title: '20/60' }} />
      <Body
        name="txt_add"
        sample="+1200"
        size={24}
        color={theme.tints.green[1]}
        align="right"
        width={90}
        height={34}
      />
    </row>
    <list name="attr_list" of={ItemAttr} stretch scroll={false} height={132} sample={3} />
    <Note
      name="forge_level_limit"
      sample="hero_item_equip_forge_level_limit_tips"
      size={20}
      align="center"
      height={30}
    />
    <stack height={286}>
      <graph fill color={theme.colours.paperEdge} radius={18} />
      <EquipGrid fill />
      <Empty picture="rock" text="equip_no_food" show={{ is_have: 'none' }} />
    </stack>
    <Foot>
      <ButtonSecond name="btn_auto" title={['自动添加', 'Auto-fill']} width={220} />
      <ButtonMain name="btn_strong" title={['强化', 'Strengthen']} width={260} />
    </Foot>
  </Panel>,
)
