import type { Scenes } from '@/common/scene/sceneKinds'

/** Lies over the field: it closes nothing, and nothing hides it. */
const overField = { coexist: 1, queue: 1 } as const

export const hudScenes = {
  play: { id: 1831, ...overField },
  versus: { id: 1832, ...overField },
  cooperation: { id: 21001, ...overField },
  slides: { id: 21004, ...overField },
  helper: { id: 21050, ...overField },
  heroInfo: { id: 1833, ...overField },
  sceneBuffs: { id: 1834, ...overField },
  ownPlayerSkill: { id: 1835, ...overField, center: 1 },
  otherPlayerSkill: { id: 1836, ...overField, center: 1 },
  bubbles: { id: 15001, ...overField },
} satisfies Scenes
