import { ActivityLayerTaskTableData } from '../../src/staticdata/activityLayers'
import { JIGSAW, layers } from '../events/jigsaw'
import { rows } from '../rows'

export const layerRows = rows(
  ActivityLayerTaskTableData,
  layers.map(({ layer, tasks, prize, picture }) => ({
    activityID: JIGSAW,
    taskLayer: layer,
    tasks: tasks.map(({ id }) => id),
    prizes: [prize],
    bgUrl: picture,
    show_info: layer < layers.length,
  })),
)
