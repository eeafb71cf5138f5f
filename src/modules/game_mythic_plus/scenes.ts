import { dialog, panel, popView, type Scenes } from '@/common/scene/sceneKinds'

export const mythicScenes = {
  main: { id: 58101, ...panel },
  tip: { id: 58102, ...popView },
  team: { id: 58103, ...panel },
  lockTeam: { id: 58104, ...dialog },
  keyOption: { id: 58105, ...dialog },
  changeKeyTip: { id: 58106, ...dialog },
  keyChange: { id: 58107, ...panel, hideold: 0, celebrates: 1 },
  gatePass: { id: 58108, ...panel },
  gatePassBuy: { id: 58109, ...dialog },
  currentAward: { id: 58110, ...dialog },
  previewAward: { id: 58111, ...dialog },
  treasure: { id: 58112, ...dialog },
  treasurePreview: { id: 58113, ...dialog },
  extraPrize: { id: 58114, ...dialog },
  exchange: { id: 58115, ...dialog },
  privilege: { id: 58116, ...dialog },
  rank: { id: 58117, ...panel },
  createRoom: { id: 58118, ...dialog },
} satisfies Scenes
