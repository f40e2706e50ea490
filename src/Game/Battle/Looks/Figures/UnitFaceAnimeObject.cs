namespace Game.Battle;

/// <summary>How a figure shows a direction.</summary>
/// <param name="scaleX">-1 mirrors the figure.</param>
public sealed record UnitFaceAnimeObject(UnitFacePrefix animePrefix, float scaleX);
