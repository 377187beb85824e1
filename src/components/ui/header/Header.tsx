import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { EditIcon } from './EditIcon';
import { HeaderButton, headerStyles } from './HeaderButton';
import type { HeaderButtonProps } from './types';

type ShortcutProps = Pick<HeaderButtonProps, 'onPress' | 'color' | 'testID' | 'accessibilityLabel'>;

export function BackButton({ color, ...rest }: ShortcutProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <HeaderButton
      icon="chevron-left"
      size={20}
      color={color ?? colors.text}
      accessibilityLabel={t('common.back')}
      {...rest}
    />
  );
}

export function AddButton(props: ShortcutProps) {
  const { t } = useLocalization();
  return <HeaderButton icon="plus" accessibilityLabel={t('controls.add')} {...props} />;
}

function EditButton({ color, ...rest }: ShortcutProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <HeaderButton accessibilityLabel={t('controls.edit')} {...rest}>
      <EditIcon size={21} color={color ?? colors.text} />
    </HeaderButton>
  );
}

function ViewToggleButton({ isCalendarView, ...rest }: ShortcutProps & { isCalendarView: boolean }) {
  const { t } = useLocalization();
  return (
    <HeaderButton
      icon={isCalendarView ? 'list' : 'calendar'}
      accessibilityLabel={t(isCalendarView ? 'controls.show_list' : 'controls.show_calendar')}
      {...rest}
    />
  );
}

/** Keeps the title in the middle when a side has no button. */
function Placeholder() {
  return <View style={headerStyles.box} />;
}

/** The buttons that stand at the sides of a screen's header. */
export const Header = {
  Button: HeaderButton,
  BackButton,
  AddButton,
  EditButton,
  ViewToggleButton,
  Placeholder,
};
