import { View } from '../../primitives/View';
import type { FileUploaderProps } from './FileUploader';
import { TextDescription } from './TextDescription';
import type { UploaderState } from './uploaderState';

type Props = FileUploaderProps & { state: UploaderState };

export function UploaderContent({ state, ...props }: Props) {
  switch (state) {
    case 'success':
      return (
        <>
          {props.successUploadIcon}
          <TextDescription label={props.successUploadLabel} />
        </>
      );
    case 'uploading':
      return (
        <>
          {props.uploadingIcon}
          <TextDescription label={props.uploadingLabel} />
        </>
      );
    case 'file':
      return (
        <>
          {props.fileIcon}
          <TextDescription label={props.filename} description={props.fileDescription} />
          <View flexDirection="row" gap="200">
            {props.secondaryAction}
            {props.primaryAction}
          </View>
        </>
      );
    case 'upload':
      return (
        <>
          {props.uploadIcon}
          <TextDescription label={props.uploadLabel} description={props.uploadDescription} />
        </>
      );
  }
}
