import { RotateTipControl } from './RotateTipControl'

export function plugIn(): void {
  RotateTipControl.getInstance().addRotateListener()
}
