import { icon } from '../../art/icons'
import { ModeMark } from './modes'

export const speedPages = { speedup: ['normal', 'sped up'] } as const

/** The picture at the head of a room's panel. */
export const RoomPicture = ({ picture, name }: { picture: string; name?: string }) => (
  <stack height={150} width={500}>
    <image name={name} src={icon(picture, 140)} />
    <ModeMark right={60} top={0} text={['加速', 'Fast']} tint="purple" show={{ speedup: 'sped up' }} />
  </stack>
)
