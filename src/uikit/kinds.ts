import { Button } from './Button'
import { ComboBox } from './ComboBox'
import { Component } from './Component'
import { GraphHolder } from './GraphHolder'
import { Group } from './Group'
import { ImageView } from './ImageView'
import { Label } from './Label'
import { LoaderBase } from './LoaderBase'
import { MovieClip } from './MovieClip'
import { objectFactory } from './objectFactory'
import { ProgressBar } from './ProgressBar'
import { RichText } from './RichText'
import { Slider } from './Slider'
import { TextField } from './TextField'
import { TextInput } from './TextInput'
import { UIList } from './uikit_extension_core/UIList'

// The kit's own classes, by what views call them.
objectFactory.bindKind('component', Component)
objectFactory.bindKind('button', Button)
objectFactory.bindKind('label', Label)
objectFactory.bindKind('progress', ProgressBar)
objectFactory.bindKind('slider', Slider)
objectFactory.bindKind('combo', ComboBox)
objectFactory.bindKind('image', ImageView)
objectFactory.bindKind('text', TextField)
objectFactory.bindKind('richtext', RichText)
objectFactory.bindKind('input', TextInput)
objectFactory.bindKind('loader', LoaderBase)
objectFactory.bindKind('movieclip', MovieClip)
objectFactory.bindKind('list', UIList)
objectFactory.bindKind('graph', GraphHolder)
objectFactory.bindKind('group', Group)
