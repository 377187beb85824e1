export interface AlertChoice {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}
