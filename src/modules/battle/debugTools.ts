export { DrawTestControl } from '../draw_test/DrawTestControl'
export { VOBattleDebug } from './base/render/VOBattleDebug'
export { BattleGMToolsControl } from './public_ui/panel_pve_gmtools/BattleGMToolsControl'
