import { deflateSync } from 'fflate'
import { afterEach, expect, test, vi } from 'vitest'
import { packFiles } from '@/common/configs/packFiles'
import { XMLControl } from '@/common/configs/XMLControl'
import { LogUtils } from '@/utils/LogUtils'
import { packEntries } from '../../../tools/tables/pack'
import { VOPlistControl } from './VOPlistControl'

const nothing = packFiles.get
afterEach(() => {
  vi.restoreAllMocks()
  packFiles.get = nothing
})

test('animations come from the configuration, and are asked for again when that was too early', () => {
  const error = vi.spyOn(LogUtils, 'error').mockImplementation(() => {})
  const control = VOPlistControl.getInstance()
  expect(control.getVOPlist('effects').getVOPlistAnimation('boom')).toBeUndefined()
  expect(error).toHaveBeenCalledWith('缺少动画配置:effects.animation')

  const boom = { name: 'boom', delay: '0.05', flipX: 'true', flipY: 'TRUE', spriteFrames: ['b_0', 'b_1', 7] }
  const smoke = { name: 'smoke', delay: 0.1, scale: '0.5', spriteFrames: ['s'], scales: [2], alphas: ['0.3'] }
  const animations = { a: boom, b: smoke, c: { ...smoke, alphas: [], rotations: [90] } }
  packFiles.get = () => deflateSync(packEntries({ effects: { plists: ['effects.plist'], animations } }))
  XMLControl.getInstance().parse()

  const set = control.getVOPlist('effects')
  expect(control.getVOPlist('effects')).toBe(set)
  expect(set.plists).toEqual(['effects.plist'])
  const read = set.getVOPlistAnimation('boom')!
  expect(read).toMatchObject({ flipX: true, flipY: false, scale: 1, alphas: [1, 1, 1], rotations: [0, 0, 0] })
  expect(read.totalDelay).toBeCloseTo(0.15)
  expect([-1, 2, 3].map(index => read.getFrameName(index))).toEqual([undefined, '7', undefined])
  expect(set.getVOPlistAnimation('smoke')).toMatchObject({
    scale: 0.5,
    scales: [2],
    alphas: [1],
    rotations: [90],
  })
})
