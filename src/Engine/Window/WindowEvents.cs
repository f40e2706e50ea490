using System.Numerics;
using Engine.Sound;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Translates the events of the window system into those of the game.</summary>
internal sealed unsafe class WindowEvents(SDL_Window* window, WindowFrame frame)
{
    private const ulong EchoNanoseconds = 10_000_000;

    private readonly List<SDL_FingerID> fingers = [];
    private Rect? textArea;
    private ulong lastPress;

    /// <summary>The current scale and position of the screen in the window.</summary>
    private ScreenFit Fit => ScreenFit.Into(frame.Pixels.Width, frame.Pixels.Height);

    /// <param name="waitMilliseconds">How long to wait if nothing has happened.</param>
    public void Read(int waitMilliseconds)
    {
        FollowTextArea();
        SDL_Event happened;
        if (waitMilliseconds > 0 && SDL_WaitEventTimeout(&happened, waitMilliseconds))
            Take(happened);
        while (SDL_PollEvent(&happened))
            Take(happened);
    }

    private void Take(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                AppLife.Close();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_DID_ENTER_BACKGROUND:
                AppLife.Leave();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                frame.NotePlace();
                AppLife.Return();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                AppLife.Return();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                // Some window managers handle clicks first and then deliver a very short one twice, which would switch a button on and off again.
                if (happened.button.timestamp - lastPress > EchoNanoseconds)
                    AddMouse(InputKind.TouchBegan, happened.button.x, happened.button.y);
                lastPress = happened.button.timestamp;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                AddMouse(InputKind.TouchEnded, happened.button.x, happened.button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when (happened.motion.state & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0:
                AddMouse(InputKind.TouchMoved, happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                AddMouse(InputKind.Hover, happened.motion.x, happened.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Input.Add(new InputEvent(InputKind.HoverEnded));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED:
            case SDL_EventType.SDL_EVENT_WINDOW_RESIZED:
                frame.NotePlace();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var turn = new Vector2(happened.wheel.x, happened.wheel.y);
                Input.Add(new InputEvent(InputKind.Wheel)
                {
                    Position = FromWindow(happened.wheel.mouse_x, happened.wheel.mouse_y),
                    Wheel = happened.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -turn : turn,
                });
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                AddFinger(InputKind.TouchBegan, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                AddFinger(InputKind.TouchMoved, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                AddFinger(InputKind.TouchEnded, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                AddFinger(InputKind.TouchCancelled, happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                if (happened.key.key == SDL_Keycode.SDLK_F11 && happened.key.down && !happened.key.repeat)
                    frame.ToggleFullScreen();
                Input.Add(new InputEvent(happened.key.down ? InputKind.KeyDown : InputKind.KeyUp)
                {
                    Key = KeyOf(happened.key.key),
                    Modifiers = ModifiersOf(happened.key.mod),
                    IsRepeat = happened.key.repeat,
                });
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.Add(new InputEvent(InputKind.Text) { Text = happened.text.GetText() ?? "" });
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Add(new InputEvent(InputKind.Composition) { Text = happened.edit.GetText() ?? "", Caret = happened.edit.start });
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !happened.adevice.recording:
                AudioDevice.Open(); // the first loudspeaker of a machine that began without one
                break;
        }
    }

    private void FollowTextArea()
    {
        if (textArea == Input.TextArea)
            return;

        textArea = Input.TextArea;
        if (textArea is not { } area)
        {
            SDL_StopTextInput(window);
            return;
        }

        var (fit, density) = (Fit, SDL_GetWindowPixelDensity(window));
        var corner = fit.ToPixel(area.Position) / density;
        var size = area.Size * fit.Scale / density;
        var place = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(window, &place, 0);
        SDL_StartTextInput(window);
    }

    private void AddMouse(InputKind kind, float x, float y) =>
        Input.Add(new InputEvent(kind) { Position = FromWindow(x, y), IsMouse = true });

    private void AddFinger(InputKind kind, in SDL_TouchFingerEvent finger)
    {
        var id = fingers.IndexOf(finger.fingerID);
        if (id < 0)
        {
            // The lowest free number, so that a single finger is always touch 0.
            id = fingers.IndexOf(default);
            if (id < 0)
            {
                id = fingers.Count;
                fingers.Add(default);
            }

            fingers[id] = finger.fingerID;
        }

        var (width, height) = frame.Pixels;
        Input.Add(new InputEvent(kind) { Touch = id, Position = Fit.ToScreen(new Vector2(finger.x * width, finger.y * height)) });
        if (kind is InputKind.TouchEnded or InputKind.TouchCancelled)
            fingers[id] = default;
    }

    private Vector2 FromWindow(float x, float y) => Fit.ToScreen(new Vector2(x, y) * SDL_GetWindowPixelDensity(window));

    private static KeyModifiers ModifiersOf(SDL_Keymod held) =>
        ((held & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? KeyModifiers.Shift : 0)
        | ((held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 ? KeyModifiers.Control : 0)
        | ((held & SDL_Keymod.SDL_KMOD_ALT) != 0 ? KeyModifiers.Alt : 0);

    private static Key KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_D => Key.D,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_Y => Key.Y,
        SDL_Keycode.SDLK_Z => Key.Z,
        SDL_Keycode.SDLK_F12 => Key.F12,
        _ => Key.None,
    };
}
