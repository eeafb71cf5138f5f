import { component } from '#views'
import { capsule } from '../../art/frames'
import { Caption } from '../theme/texts'

/** Viewers see by which id they find the streamer. As low as the gap that home and battle leave free for it. */
export const ItemLiveID = component(
  { width: 156, height: 24, passThrough: true },
  <>
    <image fill src={capsule()} alpha={0.7} />
    <Caption name="txt_id" sample="ID:30000041" size={18} fill />
  </>,
)
