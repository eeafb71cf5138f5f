import { ActivityLayerTaskTableData } from '../../src/staticdata/activityLayers'
import { CSVBoneTableData } from '../../src/staticdata/looks'
import { JIGSAW, layers } from '../events/jigsaw'
import { rows } from '../rows'

export const layerRows = rows(
  ActivityLayerTaskTableData,
  layers.map(({ layer, tasks, prize, picture, reveal }) => ({
    activityID: JIGSAW,
    taskLayer: layer,
    tasks: tasks.map(({ id }) => id),
    prizes: [prize],
    bones: tasks.map(() => reveal.id),
    bgUrl: picture,
    show_info: layer < layers.length,
  })),
)

export const reveals = rows(
  CSVBoneTableData,
  layers.map(({ reveal: { id, name } }) => ({ id, skUrl: `bone/${name}.json` })),
)
