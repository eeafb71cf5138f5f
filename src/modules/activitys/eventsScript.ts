/**
 * The timed events: a script of its own, for which home doesn't wait. Each stands in a folder `activity_<name>`, or has a
 * `timedFeature.ts`. With them come the places to which other features lead whoever is short of something
 * (`item_datas/unclaimed.ts`).
 */
export const features = import.meta.glob<() => void>(
  [
    '../**/{activity,activty}_*/**/feature.ts',
    '../**/{timedFeature,duePrizes}.ts',
    '!../activity_cid_testing/**',
  ],
  { eager: true, import: 'plugIn' },
)
