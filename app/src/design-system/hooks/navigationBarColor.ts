import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTheme } from '#app/design-system/styling';
import { systemBars } from '#app/phone/window/systemBars';

// Nothing is restored on leaving: the next screen paints its own colour.
function useNavigationBarColor(color: string) {
  useFocusEffect(useCallback(() => systemBars.setNavigationBar(color), [color]));
}

export const useWhiteNavigationBarColor = () =>
  useNavigationBarColor(useTheme().colors.common.white);

export const useGreyNavigationBarColor = () =>
  useNavigationBarColor(useTheme().colors.grey.background);

export const useBlueNavigationBarColor = () =>
  useNavigationBarColor(useTheme().colors.primary.main);
