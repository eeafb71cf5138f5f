import { type ComponentSource, component, type Step } from '#views'
import { glow } from '../../art/backgrounds'
import { band } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

/** A skill's icon and art rush in from a side, stay for a moment and leave. */
export function skillBanner(side: 'left' | 'right'): ComponentSource {
  const away = side === 'left' ? -640 : 640
  const steps: Step[] = [
    { property: 'move', ms: 220, from: [away, 0], to: [0, 0], ease: 'cubicOut' },
    {
      child: 'loader_player_skill',
      property: 'scale',
      at: 160,
      ms: 260,
      from: [1.6, 1.6],
      to: [1, 1],
      ease: 'backOut',
    },
    { property: 'move', at: 1000, ms: 200, from: [0, 0], to: [-away, 0], ease: 'circIn' },
  ]
  return component(
    { width: theme.stage.width, height: 100, passThrough: true, transitions: { releaseAction: steps } },
    <>
      <image left={0} right={0} top={10} bottom={10} src={band()} />
      <loader name="loader_player_skillBg" left={0} right={0} top={16} bottom={16} mode="fill" />
      <image center src={glow()} width={170} height={170} />
      <ItemBoneBase name="loader_animontion" center />
      <loader name="loader_player_skill" center width={96} height={96} sample={icon('comet', 96)} />
    </>,
  )
}
