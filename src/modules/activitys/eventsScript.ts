/** The timed events: a script of its own, for which home doesn't wait. Each stands in a folder `activity_<name>`. */
export const features = import.meta.glob<() => void>(
  ['../**/{activity,activty}_*/**/feature.ts', '!../activity_cid_testing/**'],
  { eager: true, import: 'plugIn' },
)
