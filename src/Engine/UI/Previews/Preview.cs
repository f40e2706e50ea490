using Engine.Window;

namespace Engine.UI.Previews;

/// <summary>
/// A screen with sample data whose states can be reached tap by tap: `./preview NAME` lets a person take the steps, the tests take them all.
/// A subclass lies beside its screen and lists its steps in its constructor.
/// </summary>
public abstract class Preview
{
    private readonly List<PreviewStep> steps = [];

    public IReadOnlyList<PreviewStep> Steps => steps;

    /// <summary>Whether the battlefield is part of the preview. It lies below all screens, so no background may cover it.</summary>
    public bool ShowsField { get; protected init; }

    /// <summary>Adds an action of the player or the game.</summary>
    /// <param name="standsAlone">Whether it works after any other step, as if it was the first.</param>
    protected void Step(string name, Action action, bool standsAlone = false) => steps.Add(new PreviewStep(name, action, null, standsAlone));

    /// <summary>Adds a condition that has to hold then, at once or a few seconds later.</summary>
    protected void Expect(string what, Func<bool> isSo) => steps.Add(new PreviewStep(what, null, isSo));

    /// <summary>Creates an item and shows it in the middle of the screen.</summary>
    protected static T Show<T>(string url) where T : UIObject
    {
        var made = UIPackages.Create(url) as T ?? throw new ArgumentException($"'{url}' is no {typeof(T).Name}");
        made.Position = (UIRoot.Instance.Size - made.Size) / 2;
        UIRoot.Instance.AddChild(made);
        return made;
    }

    /// <summary>Taps the middle of an element like a finger: if another element covers it, that one gets the tap.</summary>
    protected static void Tap(UIObject target)
    {
        var place = target.ToRoot(target.Size / 2);
        Input.Add(new InputEvent(InputKind.TouchBegan) { Position = place });
        Input.Add(new InputEvent(InputKind.TouchEnded) { Position = place });
    }
}

/// <param name="Act">The action; null for an expectation.</param>
/// <param name="IsSo">The expected condition; null for an action.</param>
/// <param name="StandsAlone">Whether it needs no other step before it.</param>
public sealed record PreviewStep(string Name, Action? Act, Func<bool>? IsSo, bool StandsAlone = false);
