import '@expo/metro-runtime';
// First, and in a file of its own (scripts/pack.mjs): it runs while the views are still on their way.
import '@/app/start';
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';

registerRootComponent(App);
