import type { CommonProps, ListProps, Picture } from '#views'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { ItemMilestone } from '../basic_component/ItemMilestone'
import { Amount } from './Amount'

// What the pages of draws have in common.

/** How far the light behind a prize reaches above it. */
export const LIGHT = 26

/** For `showMilestones`. A long track scrolls, and leaves room for the light behind its prizes. */
export const MilestoneTrack = (list: ListProps) => (
  <list
    of={ItemMilestone}
    layout="row"
    align="center"
    selection="none"
    height={168 + LIGHT}
    margin={[-LIGHT, 0, 0, 0]}
    padding={[LIGHT, 0, 0, 0]}
    sample={4}
    {...list}
  />
)

/** On: a draw shows its prize at once. */
export const SkipBox = (box: CommonProps) => (
  <CheckBoxCommon title={['跳过动画', 'Skip']} pages={{ ground: 'dark' }} width={170} {...box} />
)

/** For `showPurse`, with "loader_use" and "txt_use". */
export const Purse = ({ picture, ...box }: CommonProps & { picture: Picture }) => (
  <Amount held width={220} icon="loader_use" picture={picture} text="txt_use" sample="30" {...box} />
)
