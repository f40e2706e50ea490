namespace TestKit;

// Touches and keys. They go through the real input, so an element that is covered by another one can't be tapped.
public abstract partial class GameTest
{
    /// <summary>Taps the element with this name in the top window, or on the main screen, as soon as it responds.</summary>
    protected static void Tap(string name)
    {
        PlayUntil(() => Top is null or { Touchable: true });
        Tap(UIRoot.Instance.FindVisible(name) ?? throw new InvalidOperationException($"{name} is not on the screen"));
    }

    /// <summary>Taps the middle of an element for one frame.</summary>
    protected static void Tap(UIObject target)
    {
        var place = target.ToScreen(target.Size / 2);
        Touch(InputKind.TouchBegan, place);
        Frames(1);
        Touch(InputKind.TouchEnded, place);
        Frames(1);
    }

    /// <summary>Sends one part of a gesture to the next frame.</summary>
    protected static void Touch(InputKind kind, Vector2 place, int finger = 0) =>
        Input.Add(new InputEvent(kind) { Position = place, Touch = finger });

    protected static void Press(Key key, KeyModifiers modifiers = default)
    {
        Input.Add(new InputEvent(InputKind.KeyDown) { Key = key, Modifiers = modifiers });
        Frames(1);
    }

    protected static void Type(string text)
    {
        Input.Add(new InputEvent(InputKind.Text) { Text = text });
        Frames(1);
    }

    /// <summary>Replaces the text of an input field.</summary>
    protected static void Fill(string field, string text)
    {
        Tap(field);
        Press(Key.A, KeyModifiers.Control);
        Press(Key.Backspace);
        Type(text);
    }
}
