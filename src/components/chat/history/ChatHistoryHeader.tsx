import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SearchField } from '@/components/ui/form';
import { SCREEN_EDGE } from '@/components/ui/theme';
import { ChatHistoryFilterPanel } from './ChatHistoryFilterPanel';
import { ChatHistoryKeywords } from './ChatHistoryKeywords';
import { FilterButton } from './FilterButton';
import { type FilterProps, NO_FILTERS } from './types';

interface Props extends FilterProps {
  searchText: string;
  onSearchChange: (text: string) => void;
  /** Offers the days alone. */
  dateFilterOnly: boolean;
}

/** The search of the history and its filters, which open below it. */
export function ChatHistoryHeader({ searchText, onSearchChange, dateFilterOnly, ...props }: Props) {
  const { t } = useLocalization();
  const [isOpen, setIsOpen] = useState(false);
  const [isSearchFocused, setIsSearchFocused] = useState(false);
  const { category, messageType, sortOrder, dateRange } = props.filters;
  const isNarrowed =
    !!dateRange.startDate ||
    !!dateRange.endDate ||
    category !== NO_FILTERS.category ||
    messageType !== NO_FILTERS.messageType ||
    sortOrder !== NO_FILTERS.sortOrder;
  const button = {
    isLit: isOpen || isNarrowed,
    isExpanded: isOpen,
    onPress: () => setIsOpen(!isOpen),
  };
  return (
    <View style={styles.header}>
      {dateFilterOnly ? (
        <FilterButton {...button} icon="calendar" label={t('ai_memory.chat_date_range')} />
      ) : (
        <>
          <View style={styles.bar}>
            <SearchField
              placeholder={t('ai_memory.chat_search_placeholder')}
              value={searchText}
              onChange={onSearchChange}
              onFocusChange={setIsSearchFocused}
            />
            {isSearchFocused ? null : <FilterButton {...button} icon="filter" />}
          </View>
          <ChatHistoryKeywords {...props} isSearchFocused={isSearchFocused} />
        </>
      )}
      {isOpen ? <ChatHistoryFilterPanel {...props} dateFilterOnly={dateFilterOnly} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: SCREEN_EDGE + 4, paddingTop: 12, gap: 12 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
