import { component } from '#views'
import { ProgressTower } from './ProgressTower'

/** Bar over a piece that gathers energy, or sleeps. */
export const ItemTowerEnergy = component(
  {
    width: 64,
    height: 17,
    controllers: { type: ['awake', 'asleep'] },
    sample: [{}, { pages: { type: 'asleep' } }],
  },
  <>
    <ProgressTower
      name="progress_energy"
      left={0}
      top={0}
      pages={{ tint: 'gold' }}
      show={{ type: 'awake' }}
    />
    <ProgressTower
      name="progress_energy1"
      left={0}
      top={3}
      pages={{ tint: 'purple' }}
      show={{ type: 'asleep' }}
    />
  </>,
)
