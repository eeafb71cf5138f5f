import { component } from '#views'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ProgressCommon } from '../basic_component/ProgressCommon'

/** Countdown of the hunting race, with an animation when it is over and one that goes on afterwards. */
export const ItemHuntingRaceModule = component(
  { width: 150, height: 34, passThrough: true },
  <>
    <ProgressCommon name="progressCD" fill pages={{ tint: 'gold' }} sample={{ title: '42' }} />
    <ItemBoneBase name="item_loopAction" center hidden />
    <ItemBoneBase name="item_overAction" center />
  </>,
)
