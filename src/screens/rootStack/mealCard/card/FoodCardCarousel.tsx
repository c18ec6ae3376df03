import { useWindowDimensions } from 'react-native';

import type { MealCard } from '@/data/mealCard';
import { parallax } from '@/shared/components';
import { PagingCarousel } from '@qirv-uikit';

import { TivraFoodCard } from './TivraFoodCard';

interface FoodCardCarouselProps {
  foodCardItems: readonly MealCard[];
  selected?: MealCard;
  onFoodCardSelectedChange: (card?: MealCard) => void;
}

export function FoodCardCarousel({
  foodCardItems,
  selected,
  onFoodCardSelectedChange,
}: FoodCardCarouselProps) {
  const { width } = useWindowDimensions();
  return (
    <PagingCarousel
      data={foodCardItems}
      index={selected ? foodCardItems.indexOf(selected) : 0}
      width={width}
      height={0.6 * width}
      loop={false}
      customAnimation={parallax(width, 50)}
      onSnapToItem={(index) => onFoodCardSelectedChange(foodCardItems[index])}
      renderItem={({ item }) => <TivraFoodCard item={item} testID="tivra-food-card-item" />}
    />
  );
}
