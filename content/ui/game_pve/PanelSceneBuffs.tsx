import { component } from '#views'
import { panel } from '../../art/frames'
import { theme } from '../../theme'
import { Note, Title } from '../theme/texts'
import { ItemGameBattleSceneBuff } from './ItemGameBattleSceneBuff'

/** The box of the scene buffs, for one of them. It grows with their number. A tap goes through to what lies behind. */
export const PanelSceneBuffs = component(
  { width: 576, height: theme.panel.head + 220, passThrough: true },
  <column fill padding={[0, 28, 26, 28]} gap={14}>
    <image fill src={panel('purple')} touchable={false} />
    <Title
      name="txt_buff_title"
      sample="txt_scene_buff_title"
      width={500}
      height={theme.panel.head}
      touchable={false}
    />
    <list name="list_buff" of={ItemGameBattleSceneBuff} width={520} grow={1} gap={10} sample={1} />
    <Note
      text={['点击空白处关闭', 'Tap anywhere else to close']}
      align="center"
      width={500}
      height={30}
      touchable={false}
    />
  </column>,
)
