using Engine.Window;

namespace Engine.UI.Previews;

/// <summary>
/// A screen with sample data, every state of it one tap away: `./preview NAME` takes its steps by hand, the tests take them all.
/// A class of this kind lies beside its screen and writes down its steps in its constructor.
/// </summary>
public abstract class Preview
{
    private readonly List<PreviewStep> steps = [];

    public IReadOnlyList<PreviewStep> Steps => steps;

    /// <summary>The battle lies below all screens, so nothing may cover it.</summary>
    public bool ShowsField { get; protected init; }

    /// <summary>Something that the player or the game does.</summary>
    protected void Step(string name, Action action) => steps.Add(new PreviewStep(name, action, null));

    /// <summary>What has to be true then, at once or a few seconds later.</summary>
    protected void Expect(string what, Func<bool> isSo) => steps.Add(new PreviewStep(what, null, isSo));

    /// <summary>Builds an item and puts it in the middle of the screen.</summary>
    protected static T Show<T>(string url) where T : UIObject
    {
        var made = UIPackages.Create(url) as T ?? throw new ArgumentException($"'{url}' is no {typeof(T).Name}");
        made.Position = (UIRoot.Instance.Size - made.Size) / 2;
        UIRoot.Instance.AddChild(made);
        return made;
    }

    /// <summary>Touches an element as a finger does, so that whatever lies over it is in the way.</summary>
    protected static void Tap(UIObject target)
    {
        var place = target.ToRoot(target.Size / 2);
        Input.Add(new InputEvent(InputKind.TouchBegan) { Position = place });
        Input.Add(new InputEvent(InputKind.TouchEnded) { Position = place });
    }
}

/// <param name="Act">What it does; none for an expectation.</param>
/// <param name="IsSo">What it expects; none for a step.</param>
public sealed record PreviewStep(string Name, Action? Act, Func<bool>? IsSo);
