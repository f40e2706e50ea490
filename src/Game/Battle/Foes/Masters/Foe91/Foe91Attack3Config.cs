namespace Game.Battle;

/// <summary>A whirl out of the smoke. Her new place is marked for another <c>disappearTime</c>.</summary>
public sealed class Foe91Attack3Config : Foe7Attack1Config;
