import { Index } from '@/components/shell/Index';

export default function IndexRoute() {
  return <Index />;
}
