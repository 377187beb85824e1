import { lazyScreen } from '@/components/shell/lazyScreen';

const QuillbeamScreen = lazyScreen(
  async () => (await import('@/components/quillbeam/QuillbeamScreen')).QuillbeamScreen,
);

export default function QuillbeamRoute() {
  return <QuillbeamScreen />;
}
