namespace Game.Battle;

/// <param name="source">One of <see cref="UnitHurtSource"/>.</param>
/// <param name="sourceId">Which book or skill it was.</param>
public delegate void OnHeroAttack(Unit? unit, double attackRate, int source, int sourceId);
