namespace TestKit;

// Fingers and keys. They take the way that real ones take, so whatever lies over an element is in the way.
public abstract partial class GameTest
{
    /// <summary>Touches what has this name in the top window, or on the main screen, as soon as that answers.</summary>
    protected static void Tap(string name)
    {
        PlayUntil(() => Top is null or { Touchable: true });
        Tap(UIRoot.Instance.FindVisible(name) ?? throw new InvalidOperationException($"{name} is not on the screen"));
    }

    /// <summary>Touches the middle of an element for a frame.</summary>
    protected static void Tap(UIObject target)
    {
        var place = target.ToScreen(target.Size / 2);
        Touch(InputKind.TouchBegan, place);
        Frames(1);
        Touch(InputKind.TouchEnded, place);
        Frames(1);
    }

    /// <summary>One part of a gesture. The next frame gets it.</summary>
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

    /// <summary>Types over what a field holds.</summary>
    protected static void Fill(string field, string text)
    {
        Tap(field);
        Press(Key.A, KeyModifiers.Control);
        Press(Key.Backspace);
        Type(text);
    }
}
