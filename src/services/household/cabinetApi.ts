import type {
  CabinetCategory,
  CabinetCategoryInput,
  CabinetItem,
  CabinetItemInput,
} from '@/domain/household/cabinetItem';
import { recordApi } from '@/services/http/recordApi';

export const cabinetItemApi = recordApi<CabinetItem, CabinetItemInput>('/api/cabinet/items');

export const cabinetCategoryApi = recordApi<CabinetCategory, CabinetCategoryInput>('/api/cabinet/categories');
