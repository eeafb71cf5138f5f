export { DrawTestControl } from '../draw_test/DrawTestControl'
export { VOBattleDebug } from './base/render/VOBattleDebug'
