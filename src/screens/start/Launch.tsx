import { useEffect } from 'react';
import { Logo } from '../../components/Logo';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { performHandshake } from '../../services/client';
import { Box } from '../../theme/kit';

export default function Launch() {
  const { reset } = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(() => {
    performHandshake().then(() => reset('MainPage'));
  }, [reset, dispatch]);
  return (
    <Box flex={1} backgroundColor="White" alignItems="center" justifyContent="center">
      <Logo size={112} />
    </Box>
  );
}
