namespace Game.Battle;

/// <summary>What a figure shows when it looks somewhere.</summary>
/// <param name="animePrefix">One of <see cref="UnitFacePrefix"/>.</param>
/// <param name="scaleX">-1 mirrors it.</param>
public sealed record UnitFaceAnimeObject(int animePrefix, float scaleX);
