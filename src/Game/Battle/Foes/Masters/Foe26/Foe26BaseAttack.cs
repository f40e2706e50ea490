namespace Game.Battle;

/// <summary>No steps of its own: it lasts until its <c>suicide</c> time is up, or something breaks it off.</summary>
public sealed class Foe26BaseAttack : FoeBasePassingAttack;
