import { icon } from '../../art/icons'
import type { HeroName } from '../../heroes'
import { heroes } from '../../skeletons/heroes'
import { portrait } from '../../skeletons/portrait'
import { ModeMark } from './modes'

export const speedPages = { speedup: ['normal', 'sped up'] } as const

/** Who receives the player at the head of a room's panel, and with what. */
export const RoomPicture = ({ host, picture, name }: { host: HeroName; picture: string; name?: string }) => (
  <stack height={150} width={500}>
    <row align="end">
      <image name={name} src={icon(picture, 100)} />
      <image src={portrait(heroes[host], { size: 150 })} />
    </row>
    <ModeMark right={60} top={0} text={['加速', 'Fast']} tint="purple" show={{ speedup: 'sped up' }} />
  </stack>
)
