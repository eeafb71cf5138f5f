/*
 * Binds the skeleton item's class to its url and hands its two static functions to the scene
 * hooks.
 */
import { sceneHooks } from '@/common/scene/sceneHooks'
import { objectFactory } from '@/uikit/objectFactory'
import { ItemBoneBase } from './ItemBoneBase'

export function plugIn(): void {
  objectFactory.bindClass(ItemBoneBase.url, ItemBoneBase)
  sceneHooks.startSkeletons = ItemBoneBase.enableOnShow
  sceneHooks.stopSkeletons = ItemBoneBase.recoverOnHide
}
