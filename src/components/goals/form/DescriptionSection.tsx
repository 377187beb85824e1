import { TextSection, type TextSectionProps } from '@/components/ui/form';
import { DESCRIPTION_LENGTH } from '@/domain/goals/goal';

type Props = Omit<TextSectionProps, 'maxLength'> & { maxLength?: number };

export const DescriptionSection = (props: Props) => <TextSection maxLength={DESCRIPTION_LENGTH} {...props} />;
