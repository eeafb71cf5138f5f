import { LayerControl } from '@/common/layers/LayerControl'
import type { Component } from '@/uikit/Component'

/** How scenes reach features. Each feature puts itself here when it plugs itself in. */
export const sceneHooks = {
  /** Places a page of home. */
  addUIToHome: (view: Component): void => LayerControl.getInstance().addToUILayer(view),
  /** Places a page of the activity hub. */
  addUIToActivity: (view: Component): void => LayerControl.getInstance().addToUILayer(view),
  /** Another scene is on top: home hides the buttons that its row names. */
  updateHome: (_hideButton: number): void => {},
  /** The skeletons in a view begin to move, and go back to their pool. */
  startSkeletons: (_view: Component): void => {},
  stopSkeletons: (_view: Component): void => {},
  guide: {
    opened: (_sceneId: number): void => {},
    /** Scenes came or went: the guide looks whether one of its steps begins. */
    start: (): void => {},
  },
}
