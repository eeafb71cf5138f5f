import type { CommonProps, ListProps, Picture } from '#views'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemMilestone } from '../basic_component/ItemMilestone'
import { Amount } from './Amount'

// What the pages of draws have in common.

/** For `showMilestones`. A long track scrolls. */
export const MilestoneTrack = (list: ListProps) => (
  <list of={ItemMilestone} layout="row" align="center" selection="none" height={168} sample={4} {...list} />
)

/** On: a draw shows its prize at once. */
export const SkipBox = (box: CommonProps) => (
  <CheckBoxCommon title={['跳过动画', 'Skip']} pages={{ ground: 'dark' }} width={170} {...box} />
)

/** For `showPurse`, with "loader_use" and "txt_use". */
export const Purse = ({ picture, ...box }: CommonProps & { picture: Picture }) => (
  <Amount held width={220} icon="loader_use" picture={picture} text="txt_use" sample="30" {...box} />
)
