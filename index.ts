import { drawPhoneFrame } from './src/platform/phoneFrame';

// In a wide window the app runs inside the frame, not around it.
if (!drawPhoneFrame()) require('./src/main');
