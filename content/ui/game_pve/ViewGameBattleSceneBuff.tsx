import { component } from '#views'
import { theme } from '../../theme'
import { PanelSceneBuffs } from './PanelSceneBuffs'

/** The scene buffs that act in this battle. A tap beside the list closes it. */
export const ViewGameBattleSceneBuff = component(
  theme.stage,
  <>
    <graph name="item_touch" fill color={theme.colours.nightDeep} opacity={0.5} />
    <PanelSceneBuffs name="panel_buffs" center />
  </>,
)
