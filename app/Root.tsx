import {type ComponentType, useEffect, useState} from 'react';
import {App} from './App';
import {Gallery} from './components/ui/gallery';
import {isLeftInFormerStorage, takeOver} from './services/storage/takeOver';

function AppAfterTakeOver() {
  const [Ready, setReady] = useState<ComponentType>();
  useEffect(() => {
    void takeOver().finally(() => {
      // Modules run when they are first used. So the app starts here, and reads what is stored now.
      const Started = App;
      setReady(() => Started);
    });
  }, []);
  return Ready ? <Ready /> : null;
}

/** What phones and browsers start. */
export const Root: ComponentType = Gallery ?? (isLeftInFormerStorage() ? AppAfterTakeOver : App);
