export { SwipeableItemList, type SwipeableItemListProps } from './SwipeableItemList';
export { SwipeableItemListAction } from './SwipeableItemListAction';
export { SwipeableItemListContext, type SwipeableRow } from './SwipeableItemListContext';
export { SwipeableItemListProvider } from './SwipeableItemListProvider';
export {
  SwipeableItemListRightActions,
  type SwipeableAction,
} from './SwipeableItemListRightActions';
