import { component } from '#views'
import { icon } from '../../art/icons'
import { HeroRow } from '../theme/HeroRow'
import { PlayerLine } from '../theme/lists'
import { Panel, Section } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ButtonRoleAction } from './ButtonRoleAction'
import { ButtonRoleTool } from './ButtonRoleTool'
import { ItemRoleHonour } from './ItemRoleHonour'
import { ItemRoleRecord } from './ItemRoleRecord'

/**
 * Another player's profile. It has room for the three lines of buttons that a guild's president may get; with fewer, the
 * panel is lower. What is severe has the last line for itself.
 */
export const ViewCheckRoleInfo = component(
  { width: 604, height: 1006, controllers: { lines: ['none', 'one', 'two', 'three'] } },
  <Panel fill title={['玩家信息', 'Player']} gap={12} padding={16}>
    <row height={96} padding={[0, 0, 0, 8]}>
      <PlayerLine />
      <Note name="txt_ID" sample="ID: 1003000001" size={19} align="right" width={150} height={30} />
      <ButtonRoleTool name="btn_copy" icon={icon('clipboard', 38)} />
    </row>
    <ItemRoleRecord name="item_record" alignSelf="stretch" />
    <Section title={['出战阵容', 'Line-up']} gap={6}>
      <HeroRow name="list_hero" />
    </Section>
    <Section title={['荣誉', 'Honours']} gap={6}>
      <list
        name="list_honour"
        of={ItemRoleHonour}
        layout="grid"
        gap={[8, 16]}
        align="center"
        selection="none"
        height={200}
        sample={10}
      />
    </Section>
    <stack grow={1}>
      <list
        name="list_action"
        of={ButtonRoleAction}
        layout="grid"
        gap={[6, 12]}
        align="center"
        selection="none"
        left={0}
        right={0}
        top={0}
        height={146}
        sample={4}
      />
      <list
        name="list_severe"
        of={ButtonRoleAction}
        layout="row"
        gap={12}
        align="center"
        selection="none"
        left={0}
        right={0}
        top={152}
        height={70}
        sample={[{ pages: { weight: 'severe' } }, { pages: { weight: 'severe' } }]}
        on={{ lines: { one: { move: [0, -152] }, two: { move: [0, -76] } } }}
      />
    </stack>
  </Panel>,
)
