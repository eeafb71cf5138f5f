import { component } from '#views'
import { panel } from '../../art/frames'
import { theme } from '../../theme'
import { Note, Title } from '../theme/texts'
import { ItemGameBattleSceneBuff } from './ItemGameBattleSceneBuff'

/** The scene buffs that act in this battle. A tap beside the list closes it. */
export const ViewGameBattleSceneBuff = component(
  theme.stage,
  <>
    <graph name="item_touch" fill color={theme.colours.nightDeep} opacity={0.5} />
    <column center width={576} padding={[0, 28, 26, 28]} gap={14}>
      <image fill src={panel('purple')} touchable={false} />
      <Title
        name="txt_buff_title"
        sample="txt_scene_buff_title"
        width={500}
        height={theme.panel.head}
        touchable={false}
      />
      <list name="list_buff" of={ItemGameBattleSceneBuff} width={520} height={290} gap={10} sample={2} />
      <Note
        text={['点击空白处关闭', 'Tap anywhere else to close']}
        align="center"
        width={500}
        height={30}
        touchable={false}
      />
    </column>
  </>,
)
