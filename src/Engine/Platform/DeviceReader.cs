using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>Passes on what SDL reports of mouse, fingers and keys, in the engine's own words.</summary>
sealed class DeviceReader(App app)
{
    /// <summary>
    /// Notches of the wheel that make a picture as large as two fingers on a touchpad that part e times as far.
    /// </summary>
    const float PinchNotches = 6;

    Vector2 _mouse;
    bool _holdsLeft;

    /// <summary>Pixels of the window for one unit in which the system counts.</summary>
    public float Density { get; set; } = 1;

    /// <summary>The inside of the window in pixels.</summary>
    public Vector2 Size { get; set; }

    public void Read(in SDL_Event report)
    {
        switch (report.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                var point = Mouse(report.motion.x, report.motion.y);
                // Leaving the window in a hurry can cost the report that the button was let go.
                if (_holdsLeft && (report.motion.state & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) == 0)
                    ReportButton(SDL_BUTTON_LEFT, false, point);
                Report(new(RawKind.MouseMoved, point));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                ReportButton(report.button.button, report.button.down, Mouse(report.button.x, report.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var wheel = report.wheel;
                float way = wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -1 : 1;
                Report(new(RawKind.Wheel, Mouse(wheel.mouse_x, wheel.mouse_y), Steps: new Vector2(wheel.x, wheel.y) * way));
                break;
            case SDL_EventType.SDL_EVENT_PINCH_UPDATE when report.pinch.scale > 0:
                Report(new(RawKind.Wheel, _mouse, Steps: new(0, MathF.Log(report.pinch.scale) * PinchNotches)));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                ReportFinger(RawKind.FingerPressed, report.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                ReportFinger(RawKind.FingerMoved, report.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                ReportFinger(RawKind.FingerReleased, report.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                ReportFinger(RawKind.FingerLost, report.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                var kind = report.key.down ? RawKind.KeyPressed : RawKind.KeyReleased;
                Report(new(kind, Key: Named(report.key.key), IsRepeated: report.key.repeat));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Report(new(RawKind.Text, Text: report.text.GetText()));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Report(new(RawKind.FocusLost));
                break;
        }
    }

    void Report(RawEvent happened) => app.RawInput.Report(happened);

    void ReportButton(int button, bool down, Vector2 point)
    {
        if (button == SDL_BUTTON_LEFT)
            _holdsLeft = down;
        Report(new(down ? RawKind.MousePressed : RawKind.MouseReleased, point, Number(button)));
    }

    void ReportFinger(RawKind kind, SDL_TouchFingerEvent finger) =>
        Report(new(kind, app.Screen.FromPixel(new Vector2(finger.x, finger.y) * Size), (long)finger.fingerID));

    Vector2 Mouse(float x, float y) => _mouse = app.Screen.FromPixel(new Vector2(x, y) * Density);

    /// <summary>SDL counts left, middle, right from 1.</summary>
    static int Number(int button) =>
        button switch
        {
            SDL_BUTTON_LEFT => 0,
            SDL_BUTTON_RIGHT => 1,
            SDL_BUTTON_MIDDLE => 2,
            _ => button - 1,
        };

    static Key Named(SDL_Keycode key) =>
        key switch
        {
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
            SDL_Keycode.SDLK_ESCAPE => Key.Escape,
            SDL_Keycode.SDLK_SPACE => Key.Space,
            SDL_Keycode.SDLK_TAB => Key.Tab,
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_DELETE => Key.Delete,
            SDL_Keycode.SDLK_HOME => Key.Home,
            SDL_Keycode.SDLK_END => Key.End,
            SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
            SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_UP => Key.Up,
            SDL_Keycode.SDLK_DOWN => Key.Down,
            SDL_Keycode.SDLK_LSHIFT or SDL_Keycode.SDLK_RSHIFT => Key.Shift,
            SDL_Keycode.SDLK_LCTRL or SDL_Keycode.SDLK_RCTRL => Key.Control,
            SDL_Keycode.SDLK_LGUI or SDL_Keycode.SDLK_RGUI when OperatingSystem.IsMacOS() => Key.Control,
            SDL_Keycode.SDLK_LALT or SDL_Keycode.SDLK_RALT => Key.Alt,
            SDL_Keycode.SDLK_A => Key.A,
            SDL_Keycode.SDLK_C => Key.C,
            SDL_Keycode.SDLK_V => Key.V,
            SDL_Keycode.SDLK_X => Key.X,
            SDL_Keycode.SDLK_Z => Key.Z,
            SDL_Keycode.SDLK_F12 => Key.Console,
            _ => Key.Other,
        };
}
