import { useContext } from 'react';
import { AppNavigationContext } from '../contexts/AppNavigation';

export const useNavigation = () => useContext(AppNavigationContext);
