// One script for all screens of chests: they follow each other without a wait.
export { ChestInfoControl } from './ChestInfoControl'
export { ChooseBoxControl } from './ChooseBoxControl'
export { OpenGeneralRewardInfoControl } from './general_reward_info/OpenGeneralRewardInfoControl'
export { OpenBoxShowControl } from './OpenBoxShowControl'
export { OpenSpecialCardsControl } from './OpenSpecialCardsControl'
export { RandomChestInfoControl } from './panel_randomChestInfo/RandomChestInfoControl'
