namespace Game.UI;

/// <summary>Tells a new player where he is.</summary>
// TODO: windows - the introduction
public sealed class GameIntroduceWindow(Action callback, string text) : WindowWithoutLayout
{
    public string text { get; } = text;

    protected override void Answer() => callback();
}
