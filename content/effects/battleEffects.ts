import type { Effect, EffectSheet } from '../../tools/effects/effect'
import type { Burst } from '../art/bursts'

const burst = (name: Burst, delay: number): Effect => ({
  frames: 10,
  delay,
  draw: async share => (await import('../art/bursts')).burst(name, share),
})

const battleEffects: EffectSheet = {
  width: 96,
  height: 96,
  effects: {
    explosion: burst('explosion', 0.05),
    smoke: burst('smoke', 0.06),
    sparks: burst('sparks', 0.035),
    freeze: burst('freeze', 0.07),
    lightning: burst('lightning', 0.04),
  },
}

export default battleEffects
