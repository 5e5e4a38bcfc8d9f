import type { ReactNode } from "react";
import { ScreenPicture } from "./ScreenPicture";
import type { PictureKind } from "./screenPictures";
import type { ShowcaseScreen } from "./showcasePerspectives";
import "./DeviceFrames.css";

interface DeviceFrameProps {
  screen: ShowcaseScreen;
  /** Load the image immediately, for the top of a page. */
  eager?: boolean;
  /** The accessible name. */
  label?: string;
}

export const LaptopFrame = ({ screen, eager, label }: DeviceFrameProps) => (
  <Device className="vx-laptop" label={label}>
    <span className="vx-lid">
      <i aria-hidden="true" />
      <DeviceScreen
        screen={screen}
        kind="desktop"
        eager={eager}
        alt={`${screen.title} — ekran VovazEzozer na komputerze`}
      />
    </span>
    <span className="vx-base" aria-hidden="true" />
  </Device>
);

export const PhoneFrame = ({ screen, eager, label }: DeviceFrameProps) => (
  <Device className="vx-phone" label={label}>
    <i aria-hidden="true" />
    <DeviceScreen
      screen={screen}
      kind="mobile"
      eager={eager}
      alt={`${screen.title} — ekran VovazEzozer w telefonie`}
    />
  </Device>
);

interface DeviceProps {
  className: string;
  label?: string;
  children: ReactNode;
}

/** Uses only elements that are allowed inside a button. */
const Device = ({ className, label, children }: DeviceProps) => (
  // biome-ignore lint/a11y/useAriaPropsSupportedByRole: it has a role whenever it has a label.
  <span className={className} role={label && "group"} aria-label={label}>
    {children}
  </span>
);

interface DeviceScreenProps {
  screen: ShowcaseScreen;
  kind: PictureKind;
  eager?: boolean;
  alt: string;
}

/** The key makes each new screen fade in. */
const DeviceScreen = ({ screen, kind, ...picture }: DeviceScreenProps) => (
  <span className="vx-screen">
    {screen[kind] && <ScreenPicture key={screen.id} id={screen.id} kind={kind} {...picture} />}
  </span>
);
