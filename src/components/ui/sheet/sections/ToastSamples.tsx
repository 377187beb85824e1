import { View } from 'react-native';
import { SCREEN_EDGE } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { InlineToast } from '@/components/ui/toast/InlineToast';
import { useInlineToast } from '@/components/ui/toast/useInlineToast';
import { SampleGroup, SampleRow, ShowButton } from '../Sample';

export function ToastSamples() {
  const toast = useToast();
  const inline = useInlineToast();
  return (
    <SampleGroup title="Toasts" from="@/components/ui/toast">
      <SampleRow>
        <ShowButton text="Success" onPress={() => toast.showSuccess('Saved')} />
        <ShowButton
          text="Error"
          onPress={() =>
            toast.showError("Couldn't save", 'Please check your connection and try again in a minute')
          }
        />
        <ShowButton text="Warning" onPress={() => toast.showWarning('Your milk goes off tomorrow')} />
        <ShowButton text="Info" onPress={() => toast.showInfo('Tip', 'Press and hold a task to move it')} />
        <ShowButton
          text="Inline"
          onPress={() => inline.showToast('info', 'Steps', 'This task has its steps already')}
        />
      </SampleRow>
      <View style={{ marginHorizontal: SCREEN_EDGE }}>
        <InlineToast {...inline.toast} onClose={inline.hideToast} />
      </View>
    </SampleGroup>
  );
}
