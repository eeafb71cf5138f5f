/** The provinces that compare their players' trophies, each with its picture. */
export const provinces = [
  { name: 'sichuan', drawing: 'panda' },
  { name: 'yunnan', drawing: 'elephant' },
  { name: 'hainan', drawing: 'palm-tree' },
  { name: 'zhejiang', drawing: 'teapot' },
  { name: 'xinjiang', drawing: 'grapes' },
  { name: 'heilongjiang', drawing: 'snowflake' },
  { name: 'shaanxi', drawing: 'castle' },
  { name: 'shanghai', drawing: 'cityscape' },
] as const

export const provincePicture = (name: string): string => `ui/icon/honour/${name}.png`
