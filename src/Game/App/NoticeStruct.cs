namespace Game.App;

/// <summary>A short notice that waits to be shown.</summary>
/// <param name="pos">As fractions of the screen; zero for the usual position.</param>
public readonly record struct NoticeStruct(string text, Vector2 pos);
