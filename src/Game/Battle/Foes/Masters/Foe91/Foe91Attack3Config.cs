namespace Game.Battle;

/// <summary>Settings of <see cref="Foe91Attack3"/>. The foe's new place is marked for another <c>disappearTime</c>.</summary>
public sealed class Foe91Attack3Config : SmokeStrikeConfig;
