import type { StepEntry, StepProperty, TransitionEntry } from './format'

/** One property of one child, with the steps that move it, in order of time. */
export interface Track {
  /** Index of the child; undefined: the component itself. */
  child: number | undefined
  property: StepProperty
  /** Indexes into the transition's steps. */
  steps: number[]
}

export interface Mark {
  label: string
  time: number
}

/** What follows from a transition's declaration alone, shared by all components that have it. */
export interface TransitionPlan {
  tracks: Track[]
  marks: Mark[]
  duration: number
}

const plans = new WeakMap<TransitionEntry, TransitionPlan>()

export function planOf(entry: TransitionEntry): TransitionPlan {
  let plan = plans.get(entry)
  if (!plan) {
    plan = makePlan(entry.steps)
    plans.set(entry, plan)
  }
  return plan
}

function makePlan(steps: readonly StepEntry[]): TransitionPlan {
  const tracks: Track[] = []
  const marks: Mark[] = []
  const order = steps.map((_, index) => index).sort((a, b) => steps[a].at - steps[b].at)
  for (const index of order) {
    const { child, property, at, ms, label, endLabel } = steps[index]
    const track = tracks.find(one => one.child === child && one.property === property)
    if (track) track.steps.push(index)
    else tracks.push({ child, property, steps: [index] })
    if (label) marks.push({ label, time: at })
    if (endLabel) marks.push({ label: endLabel, time: at + ms })
  }
  marks.sort((a, b) => a.time - b.time)
  return { tracks, marks, duration: Math.max(0, ...steps.map(step => step.at + step.ms)) }
}
