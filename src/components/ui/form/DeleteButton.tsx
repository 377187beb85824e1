export interface DeleteButtonProps {
  onPress: () => void;
  text: string;
  loadingText?: string;
  isLoading?: boolean;
  disabled?: boolean;
}

export function DeleteButton(_props: DeleteButtonProps) {
  return null;
}
