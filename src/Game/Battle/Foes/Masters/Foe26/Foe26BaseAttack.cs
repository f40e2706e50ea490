namespace Game.Battle;

/// <summary>
/// An attack that does nothing itself: it lasts until its <c>suicide</c> time is up, or something interrupts it.
/// </summary>
public sealed class Foe26BaseAttack : FoeBasePassingAttack;
