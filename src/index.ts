// Both complete the phones' engine for all that follows.
import 'expo';
import './sdk/engine';
// The first answers are on their way while the rest of the code is read.
import './requestStart';
import { registerRootComponent } from 'expo';
import App from './App';

registerRootComponent(App);
